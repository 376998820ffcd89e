/// A boss's fight as a whole: who is the boss just now, how far it has come, and what bar and music tell of it.
/// Who loses it comes back at the last lantern, and finds it at its first step, or at the last one that is kept.
public partial class BossFight : Activable, IChecked, IReadsAhead
{
    /// One after the other. It ends when he is beaten, or when he has as little life left as the next one without a boss of its own begins with.
    public class Step
    {
        public CustomBehavior boss;             // hidden until he is needed; without one the boss of before goes on
        public float life = 1;                  // the share of his life with which it begins
        public int layers;                      // of the tune, over the first
        public bool isKept;                     // who loses from here on begins here again
        public CheckPoint lantern;              // lights as it begins; who starts there begins with it
        public Activable before;                // who fights his way there sees it first; it calls `GoOn`
        public Activable comes;                 // with it, and is there in all further steps of the same boss
    }

    static readonly string[] music = ["Music_Boss_1", "Music_Boss_2", "Music_Boss_3"];

    public Step[] steps = [];
    public Activable opening;                   // the scene before it: told once in a visit
    public bool endsWithLife = true;            // else whoever is last calls `Win`
    public bool fullBarEachStep;                // of whoever comes then; else one bar holds them all

    public bool isNotched;                      // that one bar, where each step begins: he heals up to there

    public float weakSpotHolds;                 // the share of each step that is lost on a spot which opens when his life is gone

    Routine beginning;
    float[] lives = [];                         // most that who is the boss in each step has: his body may be gone by now

    /// Below 0 before and after the fight.
    public int CurrentStep { get; private set; } = -1;

    /// Of the spot that opens then.
    public float WeakSpotLeft { get; set; } = 1;

    public CustomBehavior Boss { get; private set; }
    public bool IsWon { get; private set; }

    /// Where who begins at the lantern of one of its steps finds him: 1 to the right, -1 to the left; 0 for who begins elsewhere.
    public static float WayToBoss(CheckPoint start, Vector3 place) =>
        start != null && Scenes.FindFirst<BossFight>().Is(out var fight) && Array.Exists(fight.steps, step => step.lantern == start)
            ? Sign(fight.steps[0].boss.Transform.Position.X - place.X) : 0;

    public IEnumerable<Mistake> Mistakes()
    {
        if (steps is not [{ boss: not null }, ..]) yield return new(nameof(steps), "begins without a boss: give the first step one");
    }

    // Whoever comes later waits switched off, and would be read in mid-fight.
    public IEnumerator<Wait> ReadAhead()
    {
        foreach (var step in steps)
            if (step.boss != null)
                foreach (var reader in step.boss.Object.GetAllBelow<IReadsAhead>(inactiveToo: true)) yield return Wait.For(reader.ReadAhead());
    }

    public override void Activate()
    {
        if (!IsWon && CurrentStep < 0 && !beginning.IsRunning) beginning = Run(Open());
    }

    public override void Deactivate()
    {
        beginning.Stop();
        if (Boss != null && Boss.Fight is EnemyFight fight) fight.HoldsBack = false;
        Array.Clear(restsSince);
        CurrentStep = -1;
        HideLife();
    }

    IEnumerator<Wait> Open()
    {
        Weigh();
        int first = FirstStep;
        bool isNew = false;
        if (first == 0 && opening != null && ToldInThisVisit.Add(new(this, "Opening")))
        {
            opening.Activate();
            yield return Wait.Until(static () => CinematicManager.isInCinematic);
            yield return Wait.While(static () => CinematicManager.isInCinematic);
            Introduce(steps[0].boss);
            isNew = true;
        }
        int came = Array.FindLastIndex(steps, first, static step => step.boss != null);
        ShowBoss(steps[came].boss);
        for (int step = came; step < first; step++) Set(steps[step].comes, true);
        Enter(first);
        if (Boss.HealthManager.Is(out var health)) health.SetLifeRatioTo(steps[first].life);
        if (!isNew || Boss.Fight is not EnemyFight fight) yield break;
        fight.HoldsBack = true;                                 // nobody is struck from behind his name
        yield return Wait.Until(static () => PlayerUI.Current == null || PlayerUI.Current.panelNameInstance == null);
        fight.HoldsBack = false;
    }

    // Once, to those who have seen him come.
    static void Introduce(CustomBehavior boss)
    {
        if (PlayerUI.GetPlayerUI().Is(out var hud) && boss.GetAbove<BossFace>().Is(out var face)) hud.SetBossName(face.nameTerm, face.lineTerm, 0);
    }

    int FirstStep
    {
        get
        {
            var start = CheckPoint.GetLastCheckPoint();
            int first = steps.Length - 1;
            while (first > 0 && !ToldInThisVisit.Has(Kept(first)) && (steps[first].lantern == null || steps[first].lantern != start)) first--;
            return first;
        }
    }

    ToldInThisVisit.Telling Kept(int step) => new(this, $"Step {step}");

    /// Whoever loses from now on begins with this step.
    public void Keep(int step) => ToldInThisVisit.Add(Kept(step));

    void Enter(int step)
    {
        CurrentStep = step;
        var now = steps[step];
        if (now.boss != null && now.boss != Boss) ShowBoss(now.boss);
        Audio.Fire(music[now.layers]);
        ShowStepsToCome();
        if (now.isKept) Keep(step);
        if (now.lantern != null && !now.lantern.Activated)
        {
            now.lantern.UnlockCheckpoint(false);
            now.lantern.ActivateCheckPoint(false);
        }
        Set(now.comes, true);
    }

    void ShowBoss(CustomBehavior boss)
    {
        boss.Object.Active = true;
        Follow(boss);
    }

    /// He has a new body, on which bar and steps go by from now on.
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
        hud.bossLifeBarInfo.ShowToCome(fullBarEachStep ? steps.Length - 1 - Math.Max(0, CurrentStep) : 0);
        hud.bossLifeBarInfo.ShowNotches(isNotched ? [.. Enumerable.Range(1, steps.Length - 1).Select(step => LeftFrom(step, steps[step].life))] : []);
    }

    public override void OnFrame()
    {
        if (CurrentStep < 0) return;
        CountWhoFights();
        ShelterWhileHeLiesThere();
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.UpdateBossLifeBar(LifeLeft());
        if (CurrentStep + 1 < steps.Length)
        {
            if (!(EndOf(CurrentStep) is > 0 and var end ? BossLife <= end : IsBeaten && steps[CurrentStep + 1].boss != null)) return;
            if (!IsBeaten && steps[CurrentStep + 1].before.Is(out var before)) before.Activate();
            else GoOn();
        }
        else if (IsBeaten && endsWithLife) Win();
    }

    bool IsBeaten => Boss == null || Boss.IsDead;
    float BossLife => IsBeaten || Boss.HealthManager == null ? 0 : Boss.HealthManager.CurrentLifeRatio;

    /// To the next step. Who heals between two, or gets up as another, says so himself.
    public void GoOn()
    {
        if (CurrentStep >= 0 && CurrentStep + 1 < steps.Length) Enter(CurrentStep + 1);
    }

    public void Win()
    {
        if (CurrentStep < 0) return;
        IsWon = true;
        Deactivate();
        BeatWhoCameWithHim();
        Run(TellTheEnd());
    }

    // The share of his life at which the next step begins; 0 when he loses it all before.
    float EndOf(int step) => step + 1 < steps.Length && steps[step + 1] is { boss: null } next && next.life < steps[step].life ? next.life : 0;

    void Weigh()
    {
        lives = new float[steps.Length];
        for (int i = 0; i < steps.Length; i++)
            lives[i] = steps[i].boss.Is(out var boss) && boss.Get<HealthManager>().Is(out var health) ? health.maxLife : i > 0 ? lives[i - 1] : 0;
    }

    // Who still calls his pieces together shows no life yet.
    bool IsWhole => Boss is not AI2DController body || !body.IsIn(EnemyReconstruction.Tag);

    // Each step holds as much of the bar as the boss loses life in it.
    float LifeLeft() => fullBarEachStep ? IsWhole ? BossLife : 0 : LeftFrom(CurrentStep, Blend(BossLife, WeakSpotLeft, weakSpotHolds));

    float LeftFrom(int step, float life)
    {
        float left = 0, all = 0;
        for (int i = 0; i < steps.Length; i++)
        {
            float end = EndOf(i);
            all += lives[i] * (steps[i].life - end);
            if (i == step) left += lives[i] * Math.Clamp(life - end, 0, steps[i].life - end);
            else if (i > step) left += lives[i] * (steps[i].life - end);
        }
        return all > 0 ? left / all : 0;
    }

    void HideLife()
    {
        Audio.Fire(music[0]);
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.ActivateBossLifeBar(false, BossLifeBarInfo.BossLifeBarColorType.Boss);
    }

    public override void OnDisabled()
    {
        if (CurrentStep >= 0) HideLife();
    }
}
