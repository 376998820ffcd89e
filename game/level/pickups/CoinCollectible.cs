/// A pip, a playbill or a key. Saves know it by its level and number. If it was found in an earlier play, it looks pale.
public class CoinCollectible : Behaviour, IFxReferences, IChecked
{
    public enum CollectibleType { Coin = 0, Scroll = 1, Key = 2 }
    public enum CollectibleValue { Small = 0, Medium = 1, Large = 2 }

    const float BurstTime = 1;                  // seconds until a pickup that has burst out of something can be taken

    public CollectibleType type;
    public CollectibleValue value;
    public int index;                           // number within its level and type
    public bool delayMagnetTrigger;
    // Overridden in content/things/finds/Pickups.cs.
    [Needed] public LayerMask layerMask;        // layers that can take it
    public Material normalVisual, alreadyUnlockedVisual;
    public Renderer meshRenderer;
    public CustomAnimator animator;
    public Collider physicCollider;             // off while a magnet pulls it
    [FxName] public string fxToSpawnOnPickUp = "";
    [AudioEvent] public string pickScrollSound = "";         // for playbills and keys

    bool isInit, alreadyPicked, alreadyUnlocked, canPickUp;
    Routine m_InitCoroutine, moveToPlayerCoroutine;

    /// Number of pickups with the same index. Finding one counts as finding all, so that those that roll away aren't missing for ever.
    public int BatchSize { get; set; } = 1;

    /// Setting the number checks again whether the save already has this pickup.
    public int Index
    {
        get => index;
        set
        {
            index = value;
            if (IsOnAndActive && App.IsPlaying) Initialize();
        }
    }

    public bool IsInit => isInit;
    public bool IsCoin => type == CollectibleType.Coin;

    /// Pickups that heroes can't take aren't attracted, or they would hang at the heroes' heads for ever.
    public bool CanMagnetize => canPickUp && layerMask.Has(Layers.Player);

    /// The number of pips that it is worth.
    public int realValue => value switch
    {
        CollectibleValue.Small => GlobalGameParam.singleton.coinSmallValue,
        CollectibleValue.Medium => GlobalGameParam.singleton.coinMediumValue,
        CollectibleValue.Large => GlobalGameParam.singleton.coinLargeValue,
        _ => 0,
    };

    /// Only small and large pickups count towards the level's total. All others get `None`.
    public CollectibleData.SizeInfo Size => value switch
    {
        CollectibleValue.Small => CollectibleData.SizeInfo.Small,
        CollectibleValue.Large => CollectibleData.SizeInfo.Large,
        _ => CollectibleData.SizeInfo.None,
    };

    public CollectibleData.CollectibleType RecordType => (CollectibleData.CollectibleType)type;

    public List<string> FxReferences => [fxToSpawnOnPickUp];

    public override void OnWake()
    {
        if (animator == null) animator = GetBelow<CustomAnimator>(true);
    }

    public override void OnEnabled()
    {
        StopPlayerAttaction();
        Initialize();
    }

    public override void OnDisabled() => CleanUp();

    public void Initialize()
    {
        CleanUp();
        (isInit, alreadyPicked, alreadyUnlocked, canPickUp) = (false, false, false, !delayMagnetTrigger);
        m_InitCoroutine = Run(SetUp());
    }

    public void OnAllSceneLoaded(object argument) => Initialize();
    public void CleanUp() => m_InitCoroutine.Stop();

    IEnumerator<Wait> SetUp()
    {
        while (!SaveManager.InitDone || !AdventureBehavior.KnowsLevel) yield return Wait.NextFrame;
        alreadyUnlocked = SaveManager.GetSavedData().collectibleSaveData.IsCollected(CollectedPickup.FindRecord(index, RecordType));
        if (type != CollectibleType.Key)
        {
            while (animator != null && !animator.initDone) yield return Wait.NextFrame;
            if (meshRenderer != null && (alreadyUnlocked ? alreadyUnlockedVisual : normalVisual).Is(out var look)) meshRenderer.SharedMaterial = look;
        }
        isInit = true;
        if (!delayMagnetTrigger) yield break;
        yield return Wait.Seconds(BurstTime);
        canPickUp = true;
    }

    // `OnTriggerStay` also catches heroes who were already there before it could be taken.
    public override void OnTriggerEnter(Contact contact) => TryPickUp(contact.Other);
    public override void OnTriggerStay(Contact contact) => TryPickUp(contact.Other);

    void TryPickUp(Collider other)
    {
        if (!isInit || alreadyPicked || !canPickUp || !layerMask.Has(other.Layer)) return;
        var hero = other.GetAbove<Custom2DController>();
        if (type != CollectibleType.Coin && PlayerNetSpawner.IsFriend(hero)) return;        // computer-played friends leave playbills and keys to players
        alreadyPicked = true;
        var find = new CollectedPickup(this, hero, alreadyUnlocked);
        FxSpawner.SpawnFx(fxToSpawnOnPickUp, Transform.Position, Transform.Rotation, null);
        PrefabPool.Release(Object);
        GlobalGameplayManager.singleton.Run(find.Collect());
    }

    // ---- the magnet

    public void AttrackToPlayer(Custom2DController target)
    {
        moveToPlayerCoroutine.Stop();
        if (CanMagnetize) moveToPlayerCoroutine = Run(EffectiveAttractToPlayer(target));
    }

    /// The pull grows stronger until the pickup is taken.
    public IEnumerator<Wait> EffectiveAttractToPlayer(Custom2DController target)
    {
        var skill = (CoinMagnetSkill)SkillList.GetSkill(SkillType.coinMagnet);
        if (physicCollider != null) physicCollider.Enabled = false;
        for (float elapsed = Clock.Delta; target != null && target.Object.ActiveInHierarchy; elapsed += Clock.Delta)
        {
            float share = elapsed / skill.attractionDuration;
            Transform.Position = Blend(Transform.Position, target.GetCenterPosition(), skill.attractionForce * skill.attractionCurve.At(share) * float.Max(share, 1) * Clock.Delta);
            yield return Wait.NextFrame;
        }
        if (physicCollider != null) physicCollider.Enabled = true;
    }

    public void StopPlayerAttaction()
    {
        if (physicCollider != null) physicCollider.Enabled = true;
        moveToPlayerCoroutine.Stop();
    }

    // ---- menus that may open when players find their first pickup of a kind

    public void OpenSkinSelector()
    {
        if (!PlayerUI.Current.Is(out var hud)) return;
        PauseManager.PauseGame();
        hud.HideUI(null);
        hud.EnableAdditionalMenu(AdditionalMenuData.AdditionalMenuType.SkinSelector, true, true, false, static () =>
        {
            if (PlayerUI.GetCurrentAdditionalMenu is SkinSelectorUI skins) skins.OpenMenuFrom = SkinSelectorUI.MenuSource.FirstUnlock;
        });
    }

    public void InitScrollViewerWhenLoaded()
    {
        if (PlayerUI.GetCurrentAdditionalMenu is ScrollViewerUI viewer) (viewer.OpenMenuFrom, viewer.scrollToUnlock) = (ScrollViewerUI.MenuSource.FirstUnlock, AdventureBehavior.LevelName);
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (!this.HasTrigger()) yield return new(nameof(Collider), "is missing or solid, so nobody can take it: give the object a trigger");
    }
}
