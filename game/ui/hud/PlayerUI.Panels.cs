using static PlayerUIData;

// The panels of the heroes follow the roster.
// later: the refresh once a second, fading out, the chosen hero's larger portrait, and the counters of lives.
public partial class PlayerUI
{
    public PlayerUIData[] playerUIData = [new(), new(), new(), new()];      // by hero
    public CanvasGroup playerInfo;                              // holds them all

    const float DeadAfter = 1.5f;                               // seconds: his light flies up first

    readonly List<SceneObject> moveToUIFXList = new();

    static PlayerUIData[] Panels => instance != null ? instance.playerUIData : [];
    static PlayerUIData Panel(int index) => (uint)index < Panels.Length ? Panels[index] : null;
    static bool PanelsFollowHeroes => GlobalGameplayManager.singleton.Is(out var manager) && manager.IsPlayerUIDeterminedByPrefab();

    public float InfoAlpha
    {
        get => playerInfo != null ? playerInfo.alpha : 0;
        set
        {
            if (playerInfo != null) playerInfo.alpha = value;
        }
    }

    /// Never outside a level.
    public static void SetPlayerInfoVisibility(bool show, bool instant)
    {
        if (instance == null) return;
        if (!show) instance.InfoAlpha = 0;
        else if (!alwaysHideUI && !IsLoadingScreenUp && ScenesLoader.LoadingFinished && PlayerNetSpawner.SpawnedPlayersAndDeadPlayers.Count > 0) instance.InfoAlpha = 1;
    }

    public static void InitSprites()
    {
        foreach (var panel in Panels)
        {
            if (panel.portrait != null && panel.portraitPicture != null) panel.portrait.sprite = panel.portraitPicture;
            panel.Init();
        }
    }

    /// The first heroes have come.
    public static void ShowPanelsForNewLevel()
    {
        if (instance == null) return;
        for (int hero = 0; hero < Panels.Length; hero++)
        {
            ActivatePlayerGraphicHandler(hero, true);
            UpdateLifeBarInstant(1, hero, null);
            Panels[hero].DoAction(PlayerUIData_Acion.NotDead);
        }
        ActivateAllPlayer(true, false);
        instance.DisableFirstTimeCallToAction();
        instance.firstcharacterTutoDisplay = false;
        PlayerUIUpdate(true, true);
    }

    public static void PlayerUIUpdate(bool forceVisibility, bool reinitPlayerInfoPos)
    {
        if (forceVisibility) SetPlayerInfoVisibility(true, false);
        for (int index = 0; index < Panels.Length; index++)
        {
            var character = CharacterOn(index);
            if (PanelsFollowHeroes) FollowHero(index, character);
            else FollowSlot(index, character);
            if (reinitPlayerInfoPos && Panels[index].portrait.Is(out var portrait)) portrait.color = Color.White.WithAlpha(portrait.color.A);
            Show(Panels[index].scoreCountHandler, false);
        }
        RemoveNotSelectablePlayers();
    }

    static Custom2DController CharacterOn(int panel)
    {
        foreach (var character in PlayerNetSpawner.SpawnedPlayersAndDeadPlayers)
            if (character != null && character.GetIdPlayerUI_ID() == panel) return character;
        return null;
    }

    static void FollowHero(int index, Custom2DController character)
    {
        if (PlayerNetSpawner.EntryOf(index) is not { } hero) return;
        if (character != null && !character.IsDead) SetPlayerChoosed(index, true, character.playerIdInputs);
        else SetPlayerChoosed(index, hero is { choosed: true, HasLife: true }, hero.controllerIndex);
        SetPlayerDead(index, !hero.HasLife);
    }

    static void FollowSlot(int index, Custom2DController character)
    {
        ActivatePlayer(index, character != null);
        if (character == null) return;
        if (!character.IsDead) SetPlayerChoosed(index, true, character.playerIdInputs);
        SetPlayerDead(index, character.IsDead);
        UpdatePortraitSprite(character.UIspritePortrait, index, false);
        UpdateDeadPortraitAndAltLifeBarSprite(character.UIspriteDead, index, false);
    }

    /// A death shows after a while, unless he is revived before.
    public static void SetPlayerDead(int index, bool active)
    {
        if (Panel(index) is not { } panel) return;
        if (!active)
        {
            panel.deadRoutine.Stop();
            if (panel.dead) panel.DoAction(PlayerUIData_Acion.NotDead);
        }
        else if (!panel.dead && !panel.deadRoutine.IsRunning) panel.deadRoutine = instance.Run(ShowDeath(panel));
    }

    static IEnumerator<Wait> ShowDeath(PlayerUIData panel)
    {
        yield return Wait.Seconds(DeadAfter);
        panel.DoAction(PlayerUIData_Acion.Dead);
    }

    // ---- what they show

    public static void UpdateLifeBar(float ratio, int slot, Custom2DController controller) => UpdateLifeBarInstant(ratio, slot, controller);

    public static void UpdateLifeBarInstant(float ratio, int slot, Custom2DController controller)
    {
        Pour(Panel(slot)?.lifeBarImg, ratio);
        Pour(Panel(slot)?.alternativeLifeBar, ratio);
    }

    public static void UpdatePowerUpBar(float newRatio, int slot) => Pour(Panel(slot)?.powerBarImg, newRatio);

    // By its width, so that its end stays round.
    static void Pour(Image juice, float ratio)
    {
        if (juice == null) return;
        const float drop = 0.16f;                               // of the tube: narrower, its ends would overlap
        juice.Enabled = ratio > 0;
        juice.Box.AnchorMax = juice.Box.AnchorMax with { X = Blend(drop, 1, ratio) };
    }

    public static void UpdatePortraitSprite(Sprite sprite, int index, bool changeInitValues)
    {
        if (sprite == null || Panel(index) is not { } panel || panel.portrait == null) return;
        if (panel.portrait.sprite != sprite) (panel.lastSpritePortrait, panel.portrait.sprite) = (panel.portrait.sprite, sprite);
        if (changeInitValues) panel.portraitPicture = sprite;
    }

    public static void UpdateDeadPortraitAndAltLifeBarSprite(Sprite sprite, int index, bool changeInitValues)
    {
        if (sprite != null && Panel(index) is { } panel && panel.deadImage != null) panel.deadImage.sprite = sprite;
    }

    // ---- what flies to them

    /// Null where there is none.
    public static Transform GetPlayerPortraitWorldPos(int playerIndex) => Panel(playerIndex)?.portraitWorldPos;
    public static Transform GetPlayerPortraitUIPos(int playerIndex) => Panel(playerIndex) is { } panel && panel.portrait != null ? panel.portrait.Transform : null;

    public static void AddMoveToUIFX(SceneObject newFX)
    {
        if (instance == null) return;
        instance.moveToUIFXList.RemoveAll(static effect => effect == null);
        instance.moveToUIFXList.AddUniqueList(newFX);
    }

    public void HideMoveToUIFX()
    {
        foreach (var effect in moveToUIFXList) PrefabPool.Release(effect);
        moveToUIFXList.Clear();
    }
}
