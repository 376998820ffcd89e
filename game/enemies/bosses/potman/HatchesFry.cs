/// Little foes sit in this pot. They come out where it breaks on the ground, but stay inside if it is struck back.
public class HatchesFry : Behaviour, IBundleReferences
{
    const float Spacing = 3, Up = 1;                            // where foes come out: units from one to the next; units above the pot

    public BundleReference creature = new();
    public int number = 2;

    Projectile projectile;
    bool hasHatched;

    public List<BundleReference> BundleReferences => [creature];

    public override void OnWake() => projectile = Get<Projectile>();
    public override void OnEnabled() => hasHatched = false;

    public override void OnFrame()
    {
        if (hasHatched || !projectile.Destroyed) return;
        hasHatched = true;
        if (!projectile.canHitPlayers || !creature.Prefab.Is(out var template)) return;
        for (int i = 0; i < number; i++)
            EnemiesManager.SpawnEnemy(template, Transform.Position + new Vector3(Spacing * (i - (number - 1) / 2f), Up, 0), skipSpawningState: true);
    }
}
