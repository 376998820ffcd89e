/// A boss who can't see: he goes after whoever strikes, dashes or lands from high up. When all are quiet, he soon finds the nearest hero by smell.
public class HuntsByEar : Behaviour
{
    class HeardHero
    {
        public Custom2DController hero;
        public float top, loudUntil;                            // height from which he last fell, in units; game time until which he is heard
    }

    public float loudFor = 3, smellsAfter = 3;                  // seconds for which a noise is heard; seconds of silence until he follows his nose
    public float loudFallHeight = 10;                           // units that a hero must drop for this boss to hear him land
    public string noiseFx = "";                                 // the effect that shows who is heard

    readonly List<HeardHero> heardHeroes = new();
    float quietFrom;                                            // game time from which all are quiet

    public override void OnFrame()
    {
        heardHeroes.RemoveAll(static ear => ear.hero == null || ear.hero.IsDead);
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead) Listen(RecordOf(hero));
        Hunt();
    }

    HeardHero RecordOf(Custom2DController hero)
    {
        foreach (var ear in heardHeroes)
            if (ear.hero == hero) return ear;
        heardHeroes.Add(new() { hero = hero, top = hero.GetRigidPosition().Y });
        return heardHeroes[^1];
    }

    void Listen(HeardHero ear)
    {
        var machine = ear.hero.stateMachine;
        float height = ear.hero.GetRigidPosition().Y;
        bool landsHard = ear.hero.IsGrounded && ear.top - height > loudFallHeight;
        ear.top = ear.hero.IsGrounded ? height : float.Max(ear.top, height);
        if (!landsHard && !machine.IsStateActive(StateNames.Attack) && !machine.IsStateActive(StateNames.Dash) && !machine.IsStateActive(StateNames.PowerUp)) return;
        if (Clock.Now > ear.loudUntil) FxSpawner.SpawnFx(noiseFx, ear.hero, null);
        (ear.loudUntil, quietFrom) = (Clock.Now + loudFor, Clock.Now + loudFor);
    }

    // The other foes hunt only the heroes that he hunts.
    void Hunt()
    {
        bool anybodyIsLoud = Clock.Now < quietFrom;
        if (!anybodyIsLoud && Clock.Now < quietFrom + smellsAfter) return;
        var nearest = anybodyIsLoud ? null : FindNearestHero();
        bool changed = false;
        foreach (var ear in heardHeroes) changed |= SetHunted(ear.hero, anybodyIsLoud ? Clock.Now < ear.loudUntil : ear.hero == nearest);
        if (changed) UpdateEnemyTargets();
    }

    Custom2DController FindNearestHero()
    {
        Custom2DController nearest = null;
        foreach (var ear in heardHeroes)
            if (ear.hero.Object.ActiveInHierarchy && (nearest == null || MathF.Abs(X(ear.hero) - X(this)) < MathF.Abs(X(nearest) - X(this)))) nearest = ear.hero;
        return nearest;
    }

    static float X(Component who) => who.Transform.Position.X;

    static bool SetHunted(Custom2DController hero, bool isHunted)
    {
        if (hero.GenerateFightZones == isHunted) return false;
        hero.GenerateFightZones = isHunted;
        return true;
    }

    static void UpdateEnemyTargets()
    {
        if (EnemiesManager.singleton.Is(out var manager)) manager.UpdatePlayerListAndFightZones(null);
    }

    public override void OnDisabled()
    {
        foreach (var ear in heardHeroes)
            if (ear.hero != null) SetHunted(ear.hero, true);
        heardHeroes.Clear();
        UpdateEnemyTargets();
    }
}
