/// Lurks under a path. Leaves rustle at a hero's feet, and a moment later the hook snaps there.
/// This condition turns on for good once the hook has snapped close to `prey`.
public class LurkingHook : SwitchCondition
{
    public float reach = 12;                            // units of ground to either side
    public float warningTime = 1.2f, snapTime = 0.8f;   // seconds that the leaves rustle, and that the hook then stays
    public float restTime = 0.7f;                       // seconds until the leaves rustle again
    [Needed] public SceneObject leaves, hook;           // shown one after the other where it strikes
    public Transform prey;
    public float preyRange = 8;                     // the condition turns on when the hook snaps within this many units of `prey`
    [AudioEvent] public string rustleSound, snapSound;

    public override void OnEnabled() => Run(Lurk());

    public override void OnDisabled() => StopRoutines();

    IEnumerator<Wait> Lurk()
    {
        leaves.Active = hook.Active = false;
        Func<bool> isFollowed = () => FindPassingHero() != null;
        while (true)
        {
            yield return Wait.Until(isFollowed);
            float x = FindPassingHero().Transform.Position.X;
            Show(leaves, x, rustleSound);
            yield return Wait.Seconds(warningTime);
            leaves.Active = false;
            Show(hook, x, snapSound);
            if (prey != null && MathF.Abs(prey.Position.X - x) < preyRange) OnConditionChanged(true, false);
            yield return Wait.Seconds(snapTime);
            hook.Active = false;
            yield return Wait.Seconds(restTime);
        }
    }

    void Show(SceneObject thing, float x, string sound)
    {
        thing.Transform.Position = thing.Transform.Position with { X = x };
        thing.Active = true;
        Audio.Fire(sound, thing);
    }

    Custom2DController FindPassingHero()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && hero.IsGrounded && MathF.Abs(hero.Transform.Position.X - Transform.Position.X) < reach) return hero;
        return null;
    }
}
