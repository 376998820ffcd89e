namespace Brondelix.Content.Puppets;

/// How a piece of cloth or a leaf moves.
/// <param name="Stiffness">How fast it goes back to its shape, in 1/s: leaves 60, cloth 8.</param>
/// <param name="Weight">How much it falls: 1 like a stone, 0 not at all.</param>
/// <param name="Air">How much the wind takes it along, in 1/s.</param>
/// <param name="Flutter">How fast it waves to and fro in a strong wind, in drawing units per second.</param>
/// <param name="Billow">How much it follows when a pose lets the cloth billow: 1 fully, 0 not at all.</param>
/// <param name="LiesOnGround">Whether it may lie on the ground. If not, it gathers above the ground, like a hem.</param>
/// <param name="MaxBend">The most degrees that each bone can bend at the joint with the one before it, away from its shape at rest.</param>
/// <param name="Curl">Degrees by which each bone bends from the one before it when nothing pulls.</param>
public record Fabric(float Stiffness, float Weight = 0.5f, float Air = 3, float Flutter = 0, float Billow = 0, bool LiesOnGround = false, float MaxBend = 45,
    params float[] Curl);
