/// Somebody lives here who throws heroes back in an arc, to the bank on which they stood last; also where up is down.
public class ThrowsBack : Behaviour
{
    const float Time = 1.1f, Height = 14;           // seconds, and units over the straight way
    const float Landing = 1.5f;                     // units over the bank
    const float Apart = 2.5f;                       // between heroes who are thrown together
    const float Fetched = 8;                        // off his way: somebody has brought him elsewhere

    public Vector2 left, right;
    public ClipPlayer thrower;                      // he comes to where they fall
    public string clip = "", sound = "";
    public float patience;                          // seconds until he wakes

    readonly HashSet<Custom2DController> cameFromRight = new(), flying = new(), stays = new();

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
        stays.Add(hero);
        if (flying.Add(hero)) Run(Throws(hero, patience));
    }

    /// Also somebody who hasn't fallen in.
    public void Throw(Custom2DController hero)
    {
        if (flying.Add(hero)) Run(Throws(hero, 0));
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.GetAbove<Custom2DController>().Is(out var hero)) stays.Remove(hero);
    }

    IEnumerator<Wait> Throws(Custom2DController hero, float waits)
    {
        if (waits > 0) yield return Wait.Seconds(waits);
        if (hero == null || hero.IsDead || waits > 0 && !stays.Contains(hero))
        {
            flying.Remove(hero);
            yield break;
        }
        var from = hero.GetRigidPosition();
        bool toRight = cameFromRight.Contains(hero);
        var to = (toRight ? right : left) + new Vector2((toRight ? Apart : -Apart) * hero.playerIdInputs, 0) + Landing * Footing.Up;
        if (thrower != null)
        {
            thrower.Transform.Position = thrower.Transform.Position with { X = from.X };
            thrower.Play(clip);
        }
        Audio.Fire(sound, Object);
        if (PlayerCamera.singleton.Is(out var camera)) camera.ForceRecenterOffset();        // he flies away from where it looked ahead
        var feet = from;
        for (float time = 0; time < Time && hero != null && !hero.IsDead && Vector2.Distance(hero.GetRigidPosition(), feet) < Fetched; time += Clock.Step)
        {
            float share = time / Time;
            feet = Blend(from, to, share) + 4 * Height * share * (1 - share) * Footing.Up;
            Carry(hero, feet);
            yield return Wait.NextStep;
        }
        flying.Remove(hero);
    }

    static void Carry(Custom2DController hero, Vector2 feet)
    {
        hero.RigidB2D.Velocity = Vector2.Zero;
        hero.ResetGravityInertia();
        if (hero.PlayerController.Is(out var own) && own.underworldSoul != null) own.TeleportSoulPlayerTo(feet + new Vector2(0, own.SoulThreadLength), feet);
        else hero.SetPosition(feet.At(hero.GetPosition().Z));
    }
}
