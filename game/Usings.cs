global using static Brondelix.Engine.Numbers;
