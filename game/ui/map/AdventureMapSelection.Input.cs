// Players' input on the map. In each frame, only the first player who presses a button counts.
public partial class AdventureMapSelection
{
    const float PushThreshold = 0.5f;       // share of the stick's full tilt that counts as a push

    // Overridden in content/menus/map/GardenMap.cs.
    public float moveLevelStickTime = 0.5f; // five times the seconds until a held stick selects the next place, because each of the five `Input.Players` counts them down

    [NotStored] public int eventSystemSubLevelSelected;
    bool isJoystickControllerConnected;
    bool selectLevelMouseClick;             // on while the press that selected a place is still held: letting go must not open the place too
    float timeSinceMoveStick;

    static bool IsTouched => Input.Touches.Count > 0;

    public override void OnFrame()
    {
        isJoystickControllerConnected = InputVisual.GetLastActiveController(Input.Players[0]) is Pad && !IsTouched;
        MoveSelectionSphere();
        if (!isSubLevelContainerOpen) FollowFinger();
        scrollLeftArrow.SetActive(!isSubLevelContainerOpen && Selected.PreviousLevel is not null);
        scrollRightArrow.SetActive(!isSubLevelContainerOpen && Selected.NextLevel is not null);
        if (disableUpdate || !init || currentlyLoadingLevel || Modal.Top != null) return;
        if (mapDescriptionOpen)
        {
            HandlePageInputs();
            return;
        }
        foreach (var player in Input.Players)
        {
            if (HandleActions(player)) return;
            HandleMoves(player);
        }
        if (!Array.Exists(Input.Players, static player => PushDirection(player) != 0)) timeSinceMoveStick = 0; // a new push counts at once
        FollowSelection();
        if (selectLevelMouseClick && !Input.Mouse.Held(MouseElement.LeftButton) && !IsTouched) selectLevelMouseClick = false;
    }

    void HandlePageInputs()
    {
        timeSinceMoveStick -= Clock.UnscaledDelta;
        foreach (var player in Input.Players)
        {
            if (player.Pressed(ActionId.MenuValidate)) LoadLevel(selectedLevel);
            else if (player.Pressed(ActionId.MenuCancel)) CloseMapDescritor();
            else continue;
            return;
        }
        ChooseDifficulty();
    }

    bool HandleActions(InputPlayer player)
    {
        if (player.Pressed(ActionId.MenuCancel))
        {
            if (isSubLevelContainerOpen) CloseSubLevelMenu();
            else InitiateBackToPreviousMenu();
        }
        else if (player.Pressed(ActionId.MenuValidate))
        {
            if (isSubLevelContainerOpen) subLevelContainer.SelectCurrentSubLevel();
        }
        else if (player.Pressed(ActionId.Start)) OpenOptionsMenu();
        else if (player.Pressed(ActionId.PowerUp_Double_Input_1)) EnableSkinMenu();
        else if (player.Pressed(ActionId.PowerUp_Double_Input_2)) EnableScrollMenu();
        else if (IsPressedWithoutMouse(player, ActionId.Heavy_Attack)) ShowSpecificLeaderboard();
        else if (IsPressedWithoutMouse(player, ActionId.Attack)) EnableSKillMenu();
        else return false;
        return true;
    }

    // Ignores the mouse: its buttons attack during play, but here they only point.
    static bool IsPressedWithoutMouse(InputPlayer player, int action) => player.Pressed(action) && player.LastDevice is not Mouse;

    void HandleMoves(InputPlayer player)
    {
        if (!isSubLevelContainerOpen && player.Pressed(ActionId.MenuTriggerLeft)) SelectPreviousWorld();
        else if (!isSubLevelContainerOpen && player.Pressed(ActionId.MenuTriggerRight)) SelectNextWorld();
        timeSinceMoveStick -= Clock.UnscaledDelta;
        int way = PushDirection(player);
        if (way == 0 || timeSinceMoveStick > 0) return;
        if (isSubLevelContainerOpen && way > 0) subLevelContainer.SelectNextSubLevel();
        else if (isSubLevelContainerOpen) subLevelContainer.SelectPreviousSubLevel();
        else if (way > 0) SelectNextLevel();
        else SelectPreviousLevel();
        timeSinceMoveStick = moveLevelStickTime;
    }

    static int PushDirection(InputPlayer player) => MenuInput.MenuAxis(player, ActionId.Move_Horizontal) switch
    {
        > PushThreshold => 1,
        < -PushThreshold => -1,
        _ => 0,
    };

    // Heroes fly to the place that players select by pointer, or by a push up or down.
    void FollowSelection()
    {
        if (!Selection.Current.Is(out var selected) || !selected.ActiveInHierarchy)
        {
            if (isSubLevelContainerOpen) Selection.Select(subLevelContainer.SubLevelUIs[eventSystemSubLevelSelected].Object);
            else if (mobileScrollClampToUnlockLevel) Selection.Select(Selected.button.Object);
        }
        else if (!selected.Get<Button>().Is(out var button) || !button.interactable && mobileScrollClampToUnlockLevel) return;
        else if (isSubLevelContainerOpen) SelectSubLevel(selected);
        else if (!IsTouched || Input.Touches[0].Phase is not (TouchPhase.Began or TouchPhase.Stationary)) SelectLevel(selected);
    }

    // ---- called by the map's buttons

    public void OnLevelSelected(int index)
    {
        if (selectLevelMouseClick || currentlyLoadingLevel || Selection.Current != Selected.button.Object || IsTouched && hasBeginTouchMovement) return;
        if (Selected.subLevelSet == null)
        {
            OpenMapDescriptor(false, null, 0);
            return;
        }
        Audio.Fire(Tuning.menu_validateMediumSoundEvent);
        OpenSubLevelMenu(Selected.subLevelSet, MenuSource.MainMenu);
        IgnoreInputFor(PanelOpenTime);
    }

    /// A click on the card of the selected place opens its page, or shows why the place is shut.
    public void OnCardClicked()
    {
        if (IgnoresInput || mapDescriptionOpen || isSubLevelContainerOpen) return;
        if (!Selected.Unlocked) RefuseShutLevel(Selected);
        else
        {
            Selection.Select(Selected.button.Object);
            OnLevelSelected(selectedLevel);
        }
    }

    void IgnoreInputFor(float seconds)
    {
        disableUpdate = true;
        Run(() => disableUpdate = false, seconds, unscaled: true);
    }

    bool IgnoresInput => disableUpdate || !init || currentlyLoadingLevel;

    public void OnConfirmButtonDown()
    {
        if (IgnoresInput) return;
        if (mapDescriptionOpen) LoadLevel(selectedLevel);
        else OnLevelSelected(selectedLevel);
    }

    public void OnCancelButtonDown()
    {
        if (IgnoresInput) return;
        if (mapDescriptionOpen) CloseMapDescritor();
        else if (isSubLevelContainerOpen) CloseSubLevelMenu();
        else InitiateBackToPreviousMenu();
    }

    public void CloseMapDescriptorButton()
    {
        if (!IgnoresInput) CloseMapDescritor();
    }
}
