namespace Brondelix.Content.Puppets;

/// How a hero runs, jumps and falls, in units and seconds. A higher `Drag` brings him up to his full speed sooner.
/// `Jump` is set so that all heroes jump equally high.
public sealed record MovementValues(float Height, float Speed, float Drag, float Jump, float Gravity, float Glide, float Bounce);
