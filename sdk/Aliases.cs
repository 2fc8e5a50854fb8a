// The base library has a type of this name too.
global using TimeProvider = Kestrune.Time.TimeProvider;
