/// A scene in which the heroes wait at a table to be picked. Each player joins with any button, moves a selector and picks a hero;
/// once all have picked, the level begins. Going back leaves the table. When the last player does so, the title is shown.
public partial class CharacterChooser : Behaviour
{
    public const float COOLDOWN_CHOOSE_CHARACTER = 0.25f;       // seconds before a selector can move on to the next hero

    // Overridden in content/heroes/SupperTable.cs.
    public int characterCount = 2;
    public Destination destination = new();
    public SceneObject[] selectorPrefabs = [];                  // one per player
    public Transform[] selectorTargets = [];                    // one per hero, like the next two
    public Animator[] charactersAnimator = [];
    public Activable[] zoomLockTarget = [];
    public Activable noZoomLockTarget;
    public Transform initialCamPosition;
    [AudioEvent]
    public string zoomSoundEvent = "CharacterChooserZoom", unZoomSoundEvent = "CharacterChooserUnZoom", validationSoundEvent = "CharacterChooserValidation",
        cancelSoundEvent = "CharacterChooserCancel", startGameSoundEvent = "CharacterChooserStartGame", changeCharacterSoundEvent = "CharacterChooserChangeCharacter";
    public SceneObject zoomUI, validateUI, cancelUI, chooseUI;
    public SceneObject question;                                // the question "Who'll fetch the light?" over the heroes' heads; hidden while zoomed in, as there is no room for it

    const float MinTilt = 0.95f, Fade = 0.1f, StartDelay = 1.5f;    // stick tilt that moves the selector, as a share of full tilt; seconds to blend animations; seconds until the level starts
    const float Patience = 5;                                       // seconds to wait for players who have joined but not touched anything since
    const float StartDelayWithoutLeader = 3;                        // seconds until the level starts if the device that opened this scene is unused here: somebody may hold it and still want to join

    /// Whether the scene in which players choose their heroes is open.
    public static bool IsOpen { get; private set; }

    readonly int[] selectedCharacterPerPlayer = new int[PlayerNetSpawner.SlotCount];
    readonly bool[] playerCharacterChosen = new bool[PlayerNetSpawner.SlotCount];
    readonly bool[] isIdleSinceJoining = new bool[PlayerNetSpawner.SlotCount];
    readonly float[] untouchedFor = new float[PlayerNetSpawner.SlotCount];      // seconds
    readonly Animator[] instantiatedSelectorAnimators = new Animator[PlayerNetSpawner.SlotCount];
    float changedCharacterSince, waited;
    float startsIn;                                             // seconds until the level starts: time to change one's mind, or for a friend to join
    bool inTransition, zoomed;
    ChangeImgDependingOnDevice[] buttons = [];                  // pictures of keys and pad buttons on the menu buttons

    public override void OnWake()
    {
        PlayerNetSpawner.normalSpawningBehaviorRunning = false;
        if (initialCamPosition != null && PlayerNetSpawner.CameraGo.Is(out var camera)) camera.Transform.Position = initialCamPosition.Position;
    }

    public override void OnEnabled()
    {
        IsOpen = true;
        EventManager.AddListener(CustomMessage.ControllerDisconnected, RemoveSelector);
    }

    public override void OnDisabled()
    {
        IsOpen = false;
        EventManager.RemoveListener(CustomMessage.ControllerDisconnected, RemoveSelector);
    }

    // However this scene is left, heroes must appear in the next one.
    public override void OnDestroyed() => PlayerNetSpawner.normalSpawningBehaviorRunning = true;

    public override void OnStart()
    {
        MenuInput.IgnoreHeldSticks();
        buttons = [.. new[] { zoomUI, validateUI, cancelUI, chooseUI }.Where(static prompt => prompt != null).SelectMany(static prompt => prompt.GetAllBelow<ChangeImgDependingOnDevice>(inactiveToo: true))];
        foreach (var hero in charactersAnimator) hero.CrossFade("CharacterWaitingToBeChosen", 0);
    }

    void RemoveSelector(object slot)
    {
        if (slot is not int id || !instantiatedSelectorAnimators[id].Is(out var selector)) return;
        Destroy(selector.Transform.Root.Object);
        (instantiatedSelectorAnimators[id], playerCharacterChosen[id]) = (null, false);
        foreach (var button in buttons) button.player = null;               // or they would go on showing the controls of the player who has left
    }

    bool ListensToPlayers => Input.IsReady && !inTransition && !PauseManager.IsPaused && !PlayerUI.IsLoadingScreenUp;

    public override void OnFrame()
    {
        if (!ListensToPlayers) return;
        changedCharacterSince = float.Min(changedCharacterSince + Clock.Delta, COOLDOWN_CHOOSE_CHARACTER);
        foreach (var slot in PlayerNetSpawner.hardwareController)
        {
            if (!slot.activated || instantiatedSelectorAnimators[slot.index] == null) TryJoin(slot);
            else if (playerCharacterChosen[slot.index]) ListenForCancel(slot);
            else Choose(slot);
        }
        UpdateZoom();
        ShowButtonsInTurn();
        RemoveIdlePlayers();
        if (!HaveAllChosen()) startsIn = PlayerNetSpawner.IsWaitingForLeader ? StartDelayWithoutLeader : StartDelay;
        else if ((startsIn -= Clock.Delta) <= 0)
        {
            inTransition = true;
            EndOfChoose();
        }
    }

    bool HaveAllChosen()
    {
        foreach (var slot in PlayerNetSpawner.ActiveHardwareController)
            if (!playerCharacterChosen[slot.index]) return false;
        return PlayerNetSpawner.ActiveHardwareCount > 0;
    }

    // Once all others have chosen, players who have pressed nothing since they joined, or for a long time, are soon taken out of the game, so that the level can begin.
    // Their next press lets them join again, here or in the level.
    void RemoveIdlePlayers()
    {
        bool hasAnyChosen = false, isAnyChoosing = false;
        foreach (var slot in PlayerNetSpawner.ActiveHardwareController)
        {
            hasAnyChosen |= playerCharacterChosen[slot.index];
            untouchedFor[slot.index] = slot.IsTouched ? 0 : untouchedFor[slot.index] + Clock.Delta;
            isAnyChoosing |= !playerCharacterChosen[slot.index] && !isIdleSinceJoining[slot.index] && untouchedFor[slot.index] < PlayerNetSpawner.InvitationTime;
        }
        waited = hasAnyChosen && !isAnyChoosing && !HaveAllChosen() ? waited + Clock.Delta : 0;
        if (waited < Patience) return;
        for (int id = 0; id < PlayerNetSpawner.SlotCount; id++)
            if (PlayerNetSpawner.hardwareController[id].activated && !playerCharacterChosen[id]) PlayerNetSpawner.DesactivateHardware(id, false, false);
    }

    void TryJoin(HardwareControllerAndInfo slot)
    {
        // Only a new press counts: a player who has just left still holds the button with which he left.
        if (!slot.activated && !(slot.Player.PressedAny() && slot.Player.Devices.Exists(static device => device is not Mouse && device.PressedAny()))) return;
        PlaceSelector(slot.index);
        slot.SetActive(true);
        isIdleSinceJoining[slot.index] = true;
    }

    void PlaceSelector(int id) => instantiatedSelectorAnimators[id] =
        Copy(selectorPrefabs[id], selectorTargets[selectedCharacterPerPlayer[id]].Position, Quaternion.Identity).GetBelow<Animator>();

    void Choose(HardwareControllerAndInfo slot)
    {
        float tilt = MenuInput.MenuAxis(slot.Player, ActionId.Move_Horizontal);
        if (changedCharacterSince >= COOLDOWN_CHOOSE_CHARACTER && MathF.Abs(tilt) > MinTilt) MoveTo(slot.index, (selectedCharacterPerPlayer[slot.index] + (int)Sign(tilt) + characterCount) % characterCount);
        if (Presses(slot.Player, ActionId.MenuCancel)) GoBack(slot.index);
        else if (Presses(slot.Player, ActionId.Jump) || Presses(slot.Player, ActionId.Attack) || Presses(slot.Player, ActionId.MenuValidate)) ConfirmHero(slot.index);
    }

    // Ignores the mouse: a click acts on what lies under it.
    static bool Presses(InputPlayer player, int action)
    {
        if (!player.Pressed(action)) return false;
        foreach (var device in player.Devices)
            if (device is not Mouse && device != PlayerNetSpawner.DeviceJustSeated && player.PressedOn(device, action)) return true;
        return false;
    }

    void ConfirmHero(int id)
    {
        if (NextFreeHero(id) is var free && free != selectedCharacterPerPlayer[id]) MoveTo(id, free);
        PlayerChooseCharacter(id, selectedCharacterPerPlayer[id]);
        Show(id, true, "Selected", "CharacterChosen", validationSoundEvent);
    }

    // No two players get the same hero: from a taken hero, the selector moves on to the next free one.
    int NextFreeHero(int id)
    {
        int hero = selectedCharacterPerPlayer[id];
        for (int i = 0; i < characterCount && IsTaken(hero, id); i++) hero = (hero + 1) % characterCount;
        return hero;
    }

    bool IsTaken(int hero, int exceptBy)
    {
        for (int id = 0; id < PlayerNetSpawner.SlotCount; id++)
            if (id != exceptBy && playerCharacterChosen[id] && selectedCharacterPerPlayer[id] == hero) return true;
        return false;
    }

    void GoBack(int id)
    {
        if (zoomed) ToggleZoom();
        else if (PlayerNetSpawner.ActiveHardwareCount > 1) PlayerNetSpawner.DesactivateHardware(id, false, false);
        else LeaveForTitle();
    }

    public void LeaveForTitle()
    {
        if (inTransition) return;
        inTransition = true;
        Audio.Fire(cancelSoundEvent);
        PlayerUI.Current.ConfirmBackToMainMenu();
    }

    void ListenForCancel(HardwareControllerAndInfo slot)
    {
        if (Presses(slot.Player, ActionId.MenuCancel)) CancelChoice(slot.index);
    }

    void CancelChoice(int id) => Show(id, false, "Idle", "CharacterCancelChoose", cancelSoundEvent);

    void Show(int id, bool chosen, string selector, string hero, string sound)
    {
        (playerCharacterChosen[id], isIdleSinceJoining[id]) = (chosen, false);
        instantiatedSelectorAnimators[id].Play(selector);
        charactersAnimator[selectedCharacterPerPlayer[id]].CrossFade(hero, Fade);
        Audio.Fire(sound);
    }

    // The old selector fades where it is, and removes itself.
    void MoveTo(int id, int hero)
    {
        isIdleSinceJoining[id] = false;
        instantiatedSelectorAnimators[id].Play("FadeOut");
        selectedCharacterPerPlayer[id] = hero;
        PlaceSelector(id);
        changedCharacterSince = 0;
        Audio.Fire(changeCharacterSoundEvent);
        if (zoomed) ActivateView(zoomLockTarget[selectedCharacterPerPlayer[id]]);
    }

    public void PlayerChooseCharacter(int playerIndex, int characterPrefabIndex)
    {
        var slot = PlayerNetSpawner.hardwareController[playerIndex];
        slot.SetActive(true);
        slot.playerprefabIndex = characterPrefabIndex;
    }

    // Only a player who is alone may zoom in.
    static bool IsAlone => PlayerNetSpawner.ActiveHardwareCount < 2;

    void UpdateZoom()
    {
        Switch(zoomUI, IsAlone);
        if (IsAlone ? Input.AnyPressed(ActionId.Zoom) : zoomed) ToggleZoom();
    }

    void ToggleZoom()
    {
        zoomed = !zoomed;
        Switch(question, !zoomed);
        Audio.Fire(zoomed ? zoomSoundEvent : unZoomSoundEvent);
        ActivateView(zoomed ? zoomLockTarget[selectedCharacterPerPlayer[PlayerNetSpawner.ActiveHardwareController[0].index]] : noZoomLockTarget);
    }

    void ActivateView(Activable view)
    {
        foreach (var each in zoomLockTarget) each.Deactivate();
        noZoomLockTarget.Deactivate();
        view.Activate();
    }

    // Shows the controls of a player who is still choosing. If several players are, their controls are shown in turn.
    void ShowButtonsInTurn()
    {
        int choosing = 0;
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (IsChoosing(slot)) choosing++;
        if (choosing == 0) return;
        int turn = (int)(Clock.UnscaledNow / HintTextUI.SecondsPerReader) % choosing;
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (IsChoosing(slot) && turn-- == 0)
                foreach (var button in buttons) button.player = slot.Player;
    }

    bool IsChoosing(HardwareControllerAndInfo slot) => slot.activated && !playerCharacterChosen[slot.index];

    static void Switch(SceneObject prompt, bool on)
    {
        if (prompt != null) prompt.Active = on;
    }

    /// Starts the level from the farthest checkpoint ever reached in it.
    public void EndOfChoose()
    {
        Audio.Fire(startGameSoundEvent);
        PlayerNetSpawner.LoadCheckPoint(SaveManager.MostAdvancedCheckPointInScene(destination.scene) ?? new() { scene = destination.scene });
        PlayerNetSpawner.normalSpawningBehaviorRunning = true;
        foreach (var prompt in new[] { zoomUI, validateUI, cancelUI, chooseUI }) Switch(prompt, false);
    }
}
