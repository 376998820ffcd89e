// Both libraries have these names; here they are always the engine's.
global using Shader = Brondelix.Engine.Shader;
global using Texture = Brondelix.Engine.Texture;
