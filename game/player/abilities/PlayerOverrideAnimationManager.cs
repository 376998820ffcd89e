/// Replaces animation clips of the players' heroes. Each replacement has one clip for each of the four heroes, and lasts until the next scene.
public class PlayerOverrideAnimationManager : SingletonNoEdit<PlayerOverrideAnimationManager>
{
    /// One clip that is replaced, with the new clip for each hero.
    public class OverrideAnimationList
    {
        public const int HeroCount = 4;

        public Clip animationName;
        public Clip[] initialAnimation = new Clip[HeroCount], newAnimation = new Clip[HeroCount];

        public OverrideAnimationList(Clip animationToOverride, List<Clip> overrides)
        {
            animationName = animationToOverride;
            SetNewAnim(overrides);
        }

        public void SetNewAnim(List<Clip> overrides)
        {
            if (overrides is { Count: HeroCount }) overrides.CopyTo(newAnimation);
        }

        public Clip GetNewAnimationForPlayerType(PlayerPrefabType type) => SlotOf(type) is { } slot ? newAnimation[slot] : null;
        public Clip GetInitialAnimationForPlayerType(PlayerPrefabType type) => SlotOf(type) is { } slot ? initialAnimation[slot] : null;

        /// Keeps only the first clip that it is given, which is the hero's own: later ones are replacements.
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

    [NotStored] public readonly List<OverrideAnimationList>[] overrideByPlayer = [[], [], [], []];

    readonly List<ClipPair> pairs = new();

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.BeforeSceneLoading, ReinitOverrideAnimForAllPlayer);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.BeforeSceneLoading, ReinitOverrideAnimForAllPlayer);

    /// The new clips only show after a call of `AppplyOverrideAnimForIndex`.
    public void AddPlayerOverrideAnimation(Custom2DController controller, Clip animationToOverride, List<Clip> newAnims)
    {
        if (animationToOverride == null || newAnims is not { Count: OverrideAnimationList.HeroCount } || OverridesOf(controller) is not { } list) return;
        if (list.Find(entry => entry.Replaces(animationToOverride)) is { } known) known.SetNewAnim(newAnims);
        else list.Add(new(animationToOverride, newAnims));
    }

    /// Replacements that are already applied stay.
    public void RemovePlayerOverrideAnimation(int playerIndex, Clip animationToOverride)
    {
        if (animationToOverride != null) OverridesOf(HeroOf(playerIndex))?.RemoveAll(entry => entry.Replaces(animationToOverride));
    }

    List<OverrideAnimationList> OverridesOf(Custom2DController hero) =>
        hero != null && hero.isPlayer && (uint)hero.playerIdInputs < overrideByPlayer.Length ? overrideByPlayer[hero.playerIdInputs] : null;

    static Custom2DController HeroOf(int playerIndex) => PlayerNetSpawner.hardwareController?.ElementAtOrDefault(playerIndex)?.spawnedPlayer;

    public void AppplyOverrideAnimForIndex(int playerIndex) => Replace(playerIndex, null, undo: false);

    /// Undoes all replacements, or only that of `specificanimation`.
    public void UnAppplyOverrideAnimForIndex(int playerIndex, Clip specificanimation = null) => Replace(playerIndex, specificanimation, undo: true);

    // If one entry has no clip for this hero, nothing is changed at all.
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

    /// Undoes and forgets all replacements, or only that of `specificanimation`.
    public void ReinitOverrideAnimForPlayerIndex(int playerIndex, Clip specificanimation = null)
    {
        UnAppplyOverrideAnimForIndex(playerIndex, specificanimation);
        overrideByPlayer[playerIndex].RemoveAll(entry => specificanimation == null || entry.Replaces(specificanimation));
    }

    /// The argument is only there for the message bus.
    public void ReinitOverrideAnimForAllPlayer(object payload)
    {
        for (int i = 0; i < overrideByPlayer.Length; i++) ReinitOverrideAnimForPlayerIndex(i);
    }

    public void Clear()
    {
        foreach (var list in overrideByPlayer) list.Clear();
    }
}
