/// Throws heroes who fall into this zone back out in an arc, to the bank where they last stood. It also works with reversed gravity.
public class ThrowsBack : Behaviour
{
    const float Time = 1.1f, Height = 14;           // seconds of flight; units that the arc rises above a straight line from its start to its end
    const float LandingHeight = 1.5f;               // units above the landing place where the flight ends; the hero falls the rest of the way
    const float HeroSpacing = 2.5f;                 // units between heroes who are thrown together
    const float OffCourseDistance = 8;              // units off course at which the throw ends, because something else has moved the hero

    public Vector2 left, right;
    public ClipPlayer thrower;                      // moves to where a hero fell in
    public string clip = "", sound = "";
    public float wakeDelay;                         // seconds until a hero who has fallen in is thrown

    readonly HashSet<Custom2DController> cameFromRight = new(), flying = new(), heroesInside = new();

    public override void OnPhysicsStep()
    {
        float middle = Transform.Position.X;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || !hero.IsGrounded) continue;
            if (hero.GetRigidPosition().X > middle) cameFromRight.Add(hero);
            else cameFromRight.Remove(hero);
        }
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.GetAbove<Custom2DController>().Is(out var hero) || !hero.GetIsPlayerOrControlled() || hero.IsDead) return;
        heroesInside.Add(hero);
        if (!IsOverhead && flying.Add(hero)) Run(ThrowAfterDelay(hero, wakeDelay));
    }

    // Whether this is a hole in the ceiling now. Heroes who jump into it fall out again by themselves.
    bool IsOverhead => Vector2.Dot(Transform.Position.Flat() - left, Footing.Up) > 0;

    /// Throws a hero at once, even one who hasn't fallen into this zone.
    public void Throw(Custom2DController hero)
    {
        if (flying.Add(hero)) Run(ThrowAfterDelay(hero, 0));
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.GetAbove<Custom2DController>().Is(out var hero)) heroesInside.Remove(hero);
    }

    IEnumerator<Wait> ThrowAfterDelay(Custom2DController hero, float waits)
    {
        if (waits > 0) yield return Wait.Seconds(waits);
        if (hero == null || hero.IsDead || waits > 0 && !heroesInside.Contains(hero))
        {
            flying.Remove(hero);
            yield break;
        }
        Vector2 from = hero.GetRigidPosition(), up = Footing.Up;
        bool toRight = cameFromRight.Contains(hero);
        var bank = toRight ? right : left;
        var beside = new Vector2((toRight ? HeroSpacing : -HeroSpacing) * hero.playerIdInputs, 0);
        var to = Footing.ReachableFrom(bank, bank + beside) + LandingHeight * up;       // the bank may not have room for all heroes
        if (thrower != null)
        {
            thrower.Transform.Position = thrower.Transform.Position with { X = from.X };
            thrower.Play(clip);
        }
        Audio.Fire(sound, Object);
        if (PlayerCamera.singleton.Is(out var camera)) camera.ForceRecenterOffset();        // the camera was looking ahead in another direction
        var feet = from;
        // If gravity turns during the flight, the hero falls from where he is, or he would fly on into the ground that he stood on.
        for (float time = 0; time < Time && hero != null && !hero.IsDead && Same(Footing.Up, up) && Vector2.Distance(hero.GetRigidPosition(), feet) < OffCourseDistance; time += Clock.Step)
        {
            float share = time / Time;
            feet = Blend(from, to, share) + 4 * Height * share * (1 - share) * up;
            Carry(hero, feet);
            yield return Wait.NextStep;
        }
        flying.Remove(hero);
    }

    /// Puts a hero at this place, and stops him there. In the underworld, his light comes along.
    public static void Carry(Custom2DController hero, Vector2 feet)
    {
        BuriedHeroes.AllowInGround(hero);
        hero.RigidB2D.Velocity = Vector2.Zero;
        hero.ResetGravityInertia();
        if (hero.PlayerController.Is(out var own) && own.underworldSoul != null) own.TeleportSoulPlayerTo(feet + new Vector2(0, own.SoulThreadLength), feet);
        else hero.SetPosition(feet.WithZ(hero.GetPosition().Z));
    }
}
