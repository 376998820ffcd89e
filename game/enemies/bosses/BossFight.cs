/// A boss's fight as a whole: who the boss is just now, how far the fight has come, and what life bar and music show of it.
/// Heroes who lose it come back at the last lantern. The fight then begins with its first step, or with the last step that was made a checkpoint.
public partial class BossFight : Activable, IChecked, IPreloads
{
    /// One stretch of the fight. It ends when the boss is beaten.
    /// If the next step has no boss of its own, this one ends as soon as his life has sunk to the next step's `life`.
    public class Step
    {
        public CustomBehavior boss;             // hidden until he is needed; if empty, the boss of the step before goes on
        public float life = 1;                  // share of the boss's life that is left when the step begins
        public int layers;                      // layers of the tune, on top of the first
        public bool isCheckpoint;               // heroes who lose from here on begin with this step again
        public CheckPoint lantern;              // lights as the step begins; heroes who start there begin with this step
        public Activable beforeEnter;           // a scene that is played before this step, and then starts the step; heroes who restart at this step don't see it
        public Activable onEnter;               // switched on with this step, and on in all later steps of the same boss
    }

    static readonly string[] music = ["Music_Boss_1", "Music_Boss_2", "Music_Boss_3"];

    public Step[] steps = [];
    public Activable opening;                   // the scene before the fight, shown once in each visit to the level
    [AudioEvent] public string musicEvent = ""; // starts the boss's own tune; empty if the level's tune goes on. Set `PlaylistController.laterPlaylist` to that tune, or it begins late
    public bool endsWhenBeaten = true;          // the fight is won once he has no life left; if off, something else decides that
    public bool fullBarEachStep;                // a full bar for the boss of each step; if off, one bar shows the life of all steps together

    public bool isBarNotched;                   // notches on the life bar show where each step begins. A boss who heals never gets past a notch

    public float weakSpotShare;                 // share of each step's life that belongs to a weak spot, which opens once the rest is gone

    Routine beginning;
    float[] fullLives = [];                     // the boss's full life in each step, kept because his body may be gone by then

    /// The running step; below 0 before and after the fight.
    public int CurrentStep { get; private set; } = -1;

    /// The share of its life that the weak spot has left.
    public float WeakSpotLife { get; set; } = 1;

    public CustomBehavior Boss { get; private set; }
    public bool IsWon { get; private set; }

    /// Returns 1 if the boss is to the right of `place`, and -1 if he is to the left. Returns 0 if `start` isn't one of the fight's lanterns.
    public static float DirectionToBoss(CheckPoint start, Vector3 place) =>
        start != null && Scenes.FindFirst<BossFight>().Is(out var fight) && Array.Exists(fight.steps, step => step.lantern == start)
            ? Sign(fight.steps[0].boss.Transform.Position.X - place.X) : 0;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (steps is not [{ boss: not null }, ..]) yield return new(nameof(steps), "begins without a boss: give the first step one");
    }

    // Bosses of later steps are still switched off: without this they would be loaded in mid-fight.
    public IEnumerator<Wait> Preload()
    {
        foreach (var step in steps)
            if (step.boss != null)
                foreach (var reader in step.boss.Object.GetAllBelow<IPreloads>(inactiveToo: true)) yield return Wait.For(reader.Preload());
    }

    public override void Activate()
    {
        if (!IsWon && CurrentStep < 0 && !beginning.IsRunning) beginning = Run(Open());
    }

    public override void Deactivate()
    {
        beginning.Stop();
        if (Boss != null && Boss.Fight is EnemyFight fight) fight.HoldsBack = false;
        Array.Clear(idleTimes);
        CurrentStep = -1;
        HideLifeBar();
    }

    IEnumerator<Wait> Open()
    {
        RecordFullLives();
        Audio.Fire(musicEvent);
        int first = FirstStep;
        bool isNew = false;
        if (first == 0 && opening != null && ShownMessages.Add(new(this, "Opening")))
        {
            opening.Activate();
            yield return Wait.Until(static () => CinematicManager.isInCinematic);
            yield return Wait.While(static () => CinematicManager.isInCinematic);
            Introduce(steps[0].boss);
            isNew = true;
        }
        int came = Array.FindLastIndex(steps, first, static step => step.boss != null);
        ShowBoss(steps[came].boss);
        for (int step = came; step < first; step++) Set(steps[step].onEnter, true);
        Enter(first);
        if (Boss.HealthManager.Is(out var health)) health.SetLifeRatioTo(steps[first].life);
        if (!isNew || Boss.Fight is not EnemyFight fight) yield break;
        fight.HoldsBack = true;                                 // he doesn't strike while his name is on screen
        yield return Wait.Until(static () => PlayerUI.Current == null || PlayerUI.Current.panelNameInstance == null);
        fight.HoldsBack = false;
    }

    // Shows the boss's name once, to players who have seen his opening scene.
    static void Introduce(CustomBehavior boss)
    {
        if (PlayerUI.GetPlayerUI().Is(out var hud) && boss.GetAbove<BossFace>().Is(out var face)) hud.SetBossName(face.nameTerm, face.secondLineTerm, 0);
    }

    int FirstStep
    {
        get
        {
            var start = CheckPoint.GetLastCheckPoint();
            int first = steps.Length - 1;
            while (first > 0 && !ShownMessages.Has(CheckpointOf(first)) && (steps[first].lantern == null || steps[first].lantern != start)) first--;
            return first;
        }
    }

    ShownMessages.Message CheckpointOf(int step) => new(this, $"Step {step}");

    /// Heroes who lose from now on begin with this step.
    public void SetCheckpoint(int step) => ShownMessages.Add(CheckpointOf(step));

    void Enter(int step)
    {
        CurrentStep = step;
        var now = steps[step];
        if (now.boss != null && now.boss != Boss) ShowBoss(now.boss);
        Audio.Fire(music[now.layers]);
        ShowStepsToCome();
        if (now.isCheckpoint) SetCheckpoint(step);
        if (now.lantern != null && !now.lantern.IsSaved)
        {
            now.lantern.UnlockCheckpoint(false);
            now.lantern.ActivateCheckPoint(false);
        }
        Set(now.onEnter, true);
    }

    void ShowBoss(CustomBehavior boss)
    {
        boss.Object.Active = true;
        Follow(boss);
    }

    /// Gives the boss a new body. From now on, the life bar and the steps of the fight depend on the life of this body.
    public void Follow(CustomBehavior body)
    {
        Boss = body;
        if (!PlayerUI.GetPlayerUI().Is(out var hud)) return;
        hud.ActivateBossLifeBar(true, BossLifeBarInfo.BossLifeBarColorType.Boss);
        hud.ShowBossFace(body);
        ShowStepsToCome();
    }

    void ShowStepsToCome()
    {
        if (!PlayerUI.GetPlayerUI().Is(out var hud)) return;
        hud.bossLifeBarInfo.ShowBarsToCome(fullBarEachStep ? steps.Length - 1 - Math.Max(0, CurrentStep) : 0);
        hud.bossLifeBarInfo.ShowNotches(isBarNotched ? [.. Enumerable.Range(1, steps.Length - 1).Select(step => BarShareLeft(step, steps[step].life))] : []);
    }

    public override void OnFrame()
    {
        if (CurrentStep < 0) return;
        AdjustBossToFighters();
        ShelterHeroesWhileBossIsDown();
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.UpdateBossLifeBar(LifeLeft());
        if (CurrentStep + 1 < steps.Length)
        {
            if (!(LifeAtEndOf(CurrentStep) is > 0 and var end ? BossLife <= end : IsBeaten && steps[CurrentStep + 1].boss != null)) return;
            if (!IsBeaten && steps[CurrentStep + 1].beforeEnter.Is(out var before)) before.Activate();
            else EnterNextStep();
        }
        else if (IsBeaten && endsWhenBeaten) Win();
    }

    bool IsBeaten => Boss == null || Boss.IsDead;
    float BossLife => IsBeaten || Boss.HealthManager == null ? 0 : Boss.HealthManager.CurrentLifeRatio;

    /// Goes on to the next step. A boss who heals between two steps, or goes on in a new body, calls this himself.
    public void EnterNextStep()
    {
        if (CurrentStep >= 0 && CurrentStep + 1 < steps.Length) Enter(CurrentStep + 1);
    }

    public void Win()
    {
        if (CurrentStep < 0) return;
        IsWon = true;
        Deactivate();
        DefeatHelpers();
        Run(RunEnding());
    }

    // The share of the boss's life at which the step ends; 0 if he loses all of it.
    float LifeAtEndOf(int step) => step + 1 < steps.Length && steps[step + 1] is { boss: null } next && next.life < steps[step].life ? next.life : 0;

    void RecordFullLives()
    {
        fullLives = new float[steps.Length];
        for (int i = 0; i < steps.Length; i++)
            fullLives[i] = steps[i].boss.Is(out var boss) && boss.Get<HealthManager>().Is(out var health) ? health.maxLife : i > 0 ? fullLives[i - 1] : 0;
    }

    // A boss who is still putting his pieces together shows no life yet.
    bool IsBossInOnePiece => Boss is not AI2DController body || !body.IsIn(EnemyReconstruction.StateName);

    // If the steps of the fight share one bar, each step has a part of it. The more life the boss loses in a step, the longer is its part.
    float LifeLeft() => fullBarEachStep ? IsBossInOnePiece ? BossLife : 0 : BarShareLeft(CurrentStep, Blend(BossLife, WeakSpotLife, weakSpotShare));

    float BarShareLeft(int step, float life)
    {
        float left = 0, all = 0;
        for (int i = 0; i < steps.Length; i++)
        {
            float end = LifeAtEndOf(i);
            all += fullLives[i] * (steps[i].life - end);
            if (i == step) left += fullLives[i] * Math.Clamp(life - end, 0, steps[i].life - end);
            else if (i > step) left += fullLives[i] * (steps[i].life - end);
        }
        return all > 0 ? left / all : 0;
    }

    void HideLifeBar()
    {
        Audio.Fire(music[0]);
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.ActivateBossLifeBar(false, BossLifeBarInfo.BossLifeBarColorType.Boss);
    }

    public override void OnDisabled()
    {
        if (CurrentStep >= 0) HideLifeBar();
    }
}
