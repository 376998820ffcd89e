global using static Brondelix.Content.SceneBuilding;
global using static Brondelix.Content.Scripting;
global using static Brondelix.Content.Wiring;
global using static Brondelix.Engine.Numbers;
global using ScriptActions;
global using Tavik.Helpers;
global using Tavik.StateMachine;
global using Half = Tavik.Helpers.Half;
