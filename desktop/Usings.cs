// The graphics library uses these names too; here they always mean the engine's types.
global using Shader = Brondelix.Engine.Shader;
global using Texture = Brondelix.Engine.Texture;
