namespace Brondelix.Content;

/// Air that carries gliding heroes. Places are given as in `LevelPart`.
public static class Draughts
{
    const float LiftAcceleration = 220;             // units a second squared: enough to lift every gliding hero, and nobody else
    const float Clear = 8;                          // units above the ground in which no wind blows, so that it leaves standing heroes alone

    /// A rising column of air, of this width and height, over a place on the ground.
    public static Wind Up(float x, float y, float width, float height, float strength = 1) =>
        Blow(x, y + (height + Clear) / 2, new(width, height - Clear), new(0, 1), strength);

    /// Wind in a box of this size, around its middle. Petals show where it blows.
    public static Wind Blow(float x, float y, Vector2 size, Vector2 way, float strength = 1)
    {
        const float petalSpeed = 26;
        bool isUpright = MathF.Abs(way.Y) > MathF.Abs(way.X);
        float lasts = (isUpright ? size.Y : size.X) / petalSpeed;
        var zone = LevelPart.Zone("Draught", x, y, size.X, size.Y).With<Wind>(w =>
        {
            (w.direction, w.force) = (way, strength * LiftAcceleration);
            (w.massIndependent, w.disableInputOnPlayer) = (true, false);
        });
        return zone.Child("Petals", o => o.At(-way.X * size.X / 2, -way.Y * size.Y / 2, 0.3f).Turned(Angles.OfDirection(way) - 90).With<ParticleSystem>(p =>
        {
            (p.shape, p.shapeSize) = (ParticleShape.Box, new(isUpright ? size.X - 2 : size.Y - 2, 0.5f, 0));
            (p.prewarmed, p.duration) = (true, 3);
            (p.rate, p.lifetime) = (0.4f * (isUpright ? size.X : size.Y), new(0.8f * lasts, lasts));
            (p.startSpeed, p.startSize, p.startAngle, p.angularVelocity) = (petalSpeed, new(0.6f, 1.2f), new(0, 360), new(-120, 120));
            p.sizeOverLife = new Curve(new CurveKey(0, 0), new CurveKey(0.15f, 1), new CurveKey(0.8f, 1), new CurveKey(1, 0));
            p.sprites = [Drawings.Art("effects/leaf-1"), Drawings.Art("effects/leaf-3")];
        })).Get<Wind>();
    }
}
