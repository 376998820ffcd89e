namespace Brondelix.Content.Puppets;

/// How a hero runs, jumps and falls, in units and seconds. Speed settles within a few times 1/drag; the jumps are strong enough for all to get equally high.
public sealed record Feel(float Height, float Speed, float Drag, float Jump, float Gravity, float Glide, float Bounce);
