/// Lets the hero of a player play other clips than his own, one for each of the four heroes. A new scene forgets them.
public class PlayerOverrideAnimationManager : SingletonNoEdit<PlayerOverrideAnimationManager>
{
    /// One clip that is replaced.
    public class OverrideAnimationList
    {
        public const int Heroes = 4;

        public Clip animationName;
        public Clip[] initialAnimation = new Clip[Heroes], newAnimation = new Clip[Heroes];

        public OverrideAnimationList(Clip animationToOverride, List<Clip> overrides)
        {
            animationName = animationToOverride;
            SetNewAnim(overrides);
        }

        public void SetNewAnim(List<Clip> overrides)
        {
            if (overrides is { Count: Heroes }) overrides.CopyTo(newAnimation);
        }

        public Clip GetNewAnimationForPlayerType(PlayerPrefabType type) => SlotOf(type) is { } slot ? newAnimation[slot] : null;
        public Clip GetInitialAnimationForPlayerType(PlayerPrefabType type) => SlotOf(type) is { } slot ? initialAnimation[slot] : null;

        /// The first one that it hears of is the hero's own.
        public void SetInitialClip(Clip clip, PlayerPrefabType type)
        {
            if (SlotOf(type) is { } slot && initialAnimation[slot] == null) initialAnimation[slot] = clip;
        }

        public bool Replaces(Clip clip) => animationName.Name == clip.Name;

        static int? SlotOf(PlayerPrefabType type) => type switch
        {
            PlayerPrefabType.Rasko => 0,
            PlayerPrefabType.Yestin => 1,
            PlayerPrefabType.Borrak => 2,
            PlayerPrefabType.Pellwin => 3,
            _ => null,
        };
    }

    [Runtime] public readonly List<OverrideAnimationList>[] overrideByPlayer = [[], [], [], []];

    readonly List<ClipPair> pairs = new();

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.BeforeSceneLoading, ReinitOverrideAnimForAllPlayer);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.BeforeSceneLoading, ReinitOverrideAnimForAllPlayer);

    /// It shows only once it is applied.
    public void AddPlayerOverrideAnimation(Custom2DController controller, Clip animationToOverride, List<Clip> newAnims)
    {
        if (animationToOverride == null || newAnims is not { Count: OverrideAnimationList.Heroes } || ListOf(controller) is not { } list) return;
        if (list.Find(entry => entry.Replaces(animationToOverride)) is { } known) known.SetNewAnim(newAnims);
        else list.Add(new(animationToOverride, newAnims));
    }

    /// What was applied stays.
    public void RemovePlayerOverrideAnimation(int playerIndex, Clip animationToOverride)
    {
        if (animationToOverride != null) ListOf(HeroOf(playerIndex))?.RemoveAll(entry => entry.Replaces(animationToOverride));
    }

    List<OverrideAnimationList> ListOf(Custom2DController hero) =>
        hero != null && hero.isPlayer && (uint)hero.playerIdInputs < overrideByPlayer.Length ? overrideByPlayer[hero.playerIdInputs] : null;

    static Custom2DController HeroOf(int playerIndex) => PlayerNetSpawner.hardwareController?.ElementAtOrDefault(playerIndex)?.spawnedPlayer;

    public void AppplyOverrideAnimForIndex(int playerIndex) => Replace(playerIndex, null, undo: false);

    /// All of them, or the one of that clip.
    public void UnAppplyOverrideAnimForIndex(int playerIndex, Clip specificanimation = null) => Replace(playerIndex, specificanimation, undo: true);

    // All or nothing: an entry without a clip for this hero ends it.
    void Replace(int playerIndex, Clip only, bool undo)
    {
        if (overrideByPlayer[playerIndex].Count == 0 || !HeroOf(playerIndex).Is(out var hero) || hero.Animator == null) return;
        var type = hero.GetPlayerPrefabType();
        hero.Animator.GetReplacements(pairs);
        foreach (var entry in overrideByPlayer[playerIndex])
        {
            if (only != null && entry.animationName != only) continue;
            var clip = undo ? entry.GetInitialAnimationForPlayerType(type) : entry.GetNewAnimationForPlayerType(type);
            if (clip == null) return;
            int at = pairs.FindIndex(pair => entry.Replaces(pair.Original));
            if (at < 0) continue;
            entry.SetInitialClip(pairs[at].Replacement != null ? pairs[at].Replacement : pairs[at].Original, type);
            pairs[at] = pairs[at] with { Replacement = clip == pairs[at].Original ? null : clip };
        }
        hero.Animator.SetReplacements(pairs);
    }

    /// Takes back and forgets all of them, or the one of that clip.
    public void ReinitOverrideAnimForPlayerIndex(int playerIndex, Clip specificanimation = null)
    {
        UnAppplyOverrideAnimForIndex(playerIndex, specificanimation);
        overrideByPlayer[playerIndex].RemoveAll(entry => specificanimation == null || entry.Replaces(specificanimation));
    }

    /// The argument is there for the message bus.
    public void ReinitOverrideAnimForAllPlayer(object payload)
    {
        for (int i = 0; i < overrideByPlayer.Length; i++) ReinitOverrideAnimForPlayerIndex(i);
    }

    public void Clear()
    {
        foreach (var list in overrideByPlayer) list.Clear();
    }
}
