/**
 * The page of the browser run. It stays open, and starts the module anew for each check.
 * Nothing is imported by name here: Metro would put that module off until its first use, and the order counts.
 */
import './clock';
import './complaints';
import './app';
import './visit';
