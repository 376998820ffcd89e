/// How far a bot has come along the safe places of a level, and in which direction the next one lies.
public sealed class Advance(Bot bot)
{
    const float MinProgress = 3, Arrived = 8, LongestStep = 20;     // units: least progress that counts; distance at which a place counts as reached; longest move in a frame
    const float LongestJump = 1.5f;                                 // seconds in the air, after which the hero counts as flying

    readonly Vector2[] path = RespawnPath.CurrentRespawnPath.pathPoints;

    Vector2 last = new(float.NaN);
    int leg;
    float furthest, groundedAt;

    Vector2 Place => bot.Hero.GetPosition().Flat();

    int Legs => path.Length - 1;

    public Vector2 WayOn => bot.Hero == null ? Vector2.UnitX : Next() - Place;

    /// The next safe place ahead, or one that lies the given number of places further; null if there is none.
    public Vector2? Beyond(int places) => Array.IndexOf(path, Next()) + places is var index && index <= Legs ? path[index] : null;

    Vector2 Next()
    {
        int next = leg + 1;
        while (next < Legs && MathF.Abs(path[next].X - Place.X) < Arrived && MathF.Abs(path[next].Y - Place.Y) < Arrived) next++;
        return path[next];
    }

    /// Whether the player has got farther than ever before. After a defeat or a move elsewhere, only the way from there counts.
    public bool HasMadeProgress()
    {
        if (bot.Hero is not { } hero)
        {
            last = new(float.NaN);
            return false;
        }
        bool isThere = Vector2.Distance(last, Place) <= LongestStep;
        last = Place;
        if (hero.IsGrounded) groundedAt = Clock.Now;
        if (!isThere) (leg, furthest) = (Enumerable.Range(0, Legs).MinBy(Off), float.NegativeInfinity);
        else if (hero.IsGrounded || Clock.Now - groundedAt > LongestJump) leg = Enumerable.Range(leg - 1, 3).Where(each => each >= 0 && each < Legs).MinBy(Off);
        float along = Enumerable.Range(0, leg).Sum(Length) + Share(leg) * Length(leg);
        if (along < furthest + MinProgress) return false;
        furthest = along;
        return true;
    }

    float Length(int leg) => Vector2.Distance(path[leg], path[leg + 1]);
    float Share(int leg) => Math.Clamp(Vector2.Dot(Place - path[leg], path[leg + 1] - path[leg]) / MathF.Max(1, Vector2.DistanceSquared(path[leg], path[leg + 1])), 0, 1);
    float Off(int leg) => Vector2.Distance(Place, Vector2.Lerp(path[leg], path[leg + 1], Share(leg)));
}
