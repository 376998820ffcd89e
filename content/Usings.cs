global using static Brondelix.Content.Making;
global using static Brondelix.Engine.Numbers;
