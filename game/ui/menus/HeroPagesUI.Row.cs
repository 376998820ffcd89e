// The cursor walks along the heroes and chooses one. On the first visit, a note covers the heroes and explains the menu.
public abstract partial class HeroPagesUI
{
    const float Pushed = 0.5f;              // share of the stick's full tilt that counts as a push
    const int DeveloperGift = 50;           // keys or coins that developers get for pressing two buttons
    const float NoteDelay = 0.5f, NoteFadeTime = 0.2f;

    public SceneObject playerSelectionCursor;
    public SceneObject firstSkinUnlock;     // the note that explains the menu; it has a canvas group
    public float swapCharacterSpeed = 0.5f; // seconds between two moves of the cursor while the stick is held
    public float selectionCoolDownTime = 1; // seconds after opening, or after the last choice, in which no hero can be chosen

    float canChangeCharacter, selectionCoolDownElapsedTime;
    CharacterDataInfo hovered;

    protected bool CanSelectAgain => isInit && selectionCoolDownElapsedTime >= selectionCoolDownTime;

    public override void OnFrame()
    {
        selectionCoolDownElapsedTime += Clock.UnscaledDelta;
        if (menuDisable || !isInit || Modal.Top != null) return;
        if (currentSelectionState == SelectionState.FirstUnlock) HandleNoteInputs();
        else if (!inSubMenuTransition && currentSelectionState == SelectionState.Character) WalkAlongRow();
        else if (!inSubMenuTransition) HandlePageInputs();
        if (App.IsDevelopment) FillPurseForDevelopers();
    }

    void HandleNoteInputs()
    {
        if (Input.AnyPressed(ActionId.MenuValidate) || Input.Touches is [{ Phase: TouchPhase.Began }, ..] || Input.Mouse.Pressed(MouseElement.LeftButton)) ConfirmButtonDown();
    }

    void WalkAlongRow()
    {
        if (Input.AnyPressed(ActionId.MenuCancel))
        {
            BackOnCharacterSel();
            return;
        }
        if (Input.AnyPressed(ActionId.MenuValidate)) PlayerChanged(selectedCharacter);
        else if (!FollowPointer()) FollowStick();
    }

    void FollowStick()
    {
        int way = 0;
        foreach (var player in Input.Players)
            if (MenuInput.MenuAxis(player, ActionId.Move_Horizontal) is var axis && MathF.Abs(axis) > Pushed) way = (int)Sign(axis);
        canChangeCharacter = way == 0 ? 0 : canChangeCharacter - Clock.UnscaledDelta;
        if (way == 0 || canChangeCharacter > 0) return;
        canChangeCharacter = swapCharacterSpeed;
        MoveCursor((selectedCharacter + way + characterData.Length) % characterData.Length);
    }

    // Returns whether the pointer has moved to another hero. If it rests, the stick moves the cursor.
    bool FollowPointer()
    {
        var now = Array.Find(characterData, static each => each.button.IsHovered);
        if (now == hovered) return false;
        hovered = now;
        if (now is null) return false;
        MoveCursor(Array.IndexOf(characterData, now));
        return true;
    }

    void MoveCursor(int hero)
    {
        if (hero == selectedCharacter) return;
        selectedCharacter = hero;
        UpdateCharacterCursorPosition();
        Audio.Fire(GlobalGameParam.singleton.menu_switchMediumSoundEvent);
    }

    public void UpdateCharacterCursorPosition()
    {
        var cursor = playerSelectionCursor.Transform;
        cursor.SetParent(characterData[selectedCharacter].selectionIconPos, keepWorld: false);
        (cursor.LocalPosition, cursor.LocalScale) = (Vector3.Zero, Vector3.One);
    }

    /// Chooses a hero, as a press or a click does. If the row isn't ready yet, nothing happens.
    public void PlayerChanged(int index)
    {
        TavikDebug.LogSkin("Call to PlayerChanged " + index);
        if (!CanSelectAgain || inSubMenuTransition || menuDisable || currentSelectionState != SelectionState.Character) return;
        selectedCharacter = index;
        UpdateCharacterCursorPosition();
        PlayerSelected(index);
    }

    public void CancelButtonDown()
    {
        if (currentSelectionState == SelectionState.Character) BackOnCharacterSel();
        else if (currentSelectionState == SelectionState.Skins) BackToCharacterSel();
    }

    public void ConfirmButtonDown()
    {
        switch (currentSelectionState)
        {
            case SelectionState.Character: PlayerChanged(selectedCharacter); break;
            case SelectionState.Skins: UseCurrentItem(); break;
            case SelectionState.FirstUnlock:
                Input.ConsumePresses();
                currentSelectionState = SelectionState.Character;
                DisableFirstUnlockPanel();
                Audio.Fire(confirmFirstSkin, Object);
                break;
        }
    }

    // ---- the note

    void ShowFirstUnlockPanel()
    {
        currentSelectionState = SelectionState.FirstUnlock;
        cancelButton.Active = false;
        ToggleCharacterMenu(false);
        var note = firstSkinUnlock.GetOrAdd<CanvasGroup>();
        (note.alpha, firstSkinUnlock.Active) = (0, true);
        Run(ShowNote(note));
    }

    static IEnumerator<Wait> ShowNote(CanvasGroup note)
    {
        yield return Wait.RealSeconds(NoteDelay);
        yield return Wait.For(TavikAnimation.FadeAlpha(note, 0, 1, NoteFadeTime, realTime: true));
    }

    public void DisableFirstUnlockPanel()
    {
        (firstSkinUnlock.Active, cancelButton.Active) = (false, true);
        ToggleCharacterMenu(true);
    }

    /// Sets whether the pointer can choose heroes.
    public void ToggleCharacterMenu(bool toggle)
    {
        foreach (var each in characterData) each.button.Enabled = toggle;
    }

    void FillPurseForDevelopers()
    {
        foreach (var player in Input.Players)
        {
            if (!player.Pressed(ActionId.Heavy_Attack) || !player.Held(ActionId.Attack)) continue;
            AddToPurse(DeveloperGift);
            UpdateCollectibleInfoText();
        }
    }

    protected abstract void AddToPurse(int amount);
}
