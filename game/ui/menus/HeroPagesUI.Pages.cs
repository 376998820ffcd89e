// The chosen hero moves into place and grows, the others make room, and the hero's page appears. Leaving the page reverses all this.
public abstract partial class HeroPagesUI
{
    const float UnchangedScale = -1;

    public SceneObject page;                    // the chosen hero's page
    public SceneObject[] characterColumns = []; // one for each hero
    public Vector3 selectedCharacterLocalPosition;
    public float selectedCharacterScale = 6;
    public float hiddenHeight = -60;        // height to which the other heroes move away
    public Curve moveCurve = Curve.Line(0, 0, 1, 1);
    public float enableSkinTime = 1, disableSkinTime = 1;       // seconds

    readonly List<Vector3> characterLocalPositionsAtStart = new(), characterScaleAtStart = new(), characterLocalPositionsWhenHidden = new();

    protected bool inSubMenuTransition;

    /// Fills the page with the hero's skills or skins, and selects one of them.
    protected abstract void FillPage(int hero);

    /// Buys or wears what is selected.
    protected abstract void UseCurrentItem();

    protected abstract Selectable CurrentButton { get; }

    /// Updates what the row shows about each hero.
    protected abstract void RefreshRow();

    protected virtual void LeavePage() { }

    void RememberColumnPlaces()
    {
        foreach (var column in characterColumns)
        {
            var at = column.Transform;
            characterLocalPositionsAtStart.Add(at.LocalPosition);
            characterScaleAtStart.Add(at.LocalScale);
            characterLocalPositionsWhenHidden.Add(at.LocalPosition with { Y = hiddenHeight });
        }
    }

    void HandlePageInputs()
    {
        if (Input.AnyPressed(ActionId.MenuCancel)) BackToCharacterSel();
        else if (Input.AnyPressed(ActionId.MenuValidate)) UseCurrentItem();
        else if (Selection.Current == null) SelectQuietly(CurrentButton);
    }

    protected void SelectQuietly(Selectable button)
    {
        needToPlaySound = false;
        Selection.Reselect(button.Object);
        needToPlaySound = true;
    }

    public void PlayerSelected(int index)
    {
        TavikDebug.LogSkin("Call to PlayerSelected " + index);
        (selectedCharacter, selectionCoolDownElapsedTime, currentSelectionState) = (index, 0, SelectionState.Skins);
        ToggleCharacterMenu(false);
        Run(EnterPage(index, enableSkinTime));
        Audio.Fire(enterCharacterSkin, Object);
    }

    IEnumerator<Wait> EnterPage(int hero, float time)
    {
        inSubMenuTransition = true;
        quitMenuButton.Active = playerSelectionCursor.Active = false;
        MoveOthers(hero, characterLocalPositionsWhenHidden, time / 2);
        yield return Wait.RealSeconds(time / 2);
        yield return Wait.For(MoveGameObjectToLocalPosition(characterColumns[hero], selectedCharacterLocalPosition, time / 2, selectedCharacterScale));
        page.Active = true;
        FillPage(hero);
        inSubMenuTransition = false;
    }

    public void BackToCharacterSel()
    {
        if (menuDisable || inSubMenuTransition || currentSelectionState != SelectionState.Skins) return;
        LeavePage();
        currentSelectionState = SelectionState.Character;
        (selectLabelLocalize.Term, PlayerHelphSelect.Active) = (selectLocaTerm, true);
        RefreshRow();
        Run(ReturnToRow(selectedCharacter, disableSkinTime));
        Audio.Fire(exitCharacterSkin, Object);
    }

    IEnumerator<Wait> ReturnToRow(int hero, float time)
    {
        inSubMenuTransition = true;
        page.Active = false;
        Selection.Clear();
        yield return Wait.For(MoveGameObjectToLocalPosition(characterColumns[hero], characterLocalPositionsAtStart[hero], time / 2, characterScaleAtStart[hero].X));
        MoveOthers(hero, characterLocalPositionsAtStart, time / 2);
        yield return Wait.RealSeconds(time / 2);
        ToggleCharacterMenu(true);
        quitMenuButton.Active = playerSelectionCursor.Active = true;
        inSubMenuTransition = false;
    }

    void MoveOthers(int hero, List<Vector3> places, float time)
    {
        for (int i = 0; i < characterColumns.Length; i++)
            if (i != hero) Run(MoveGameObjectToLocalPosition(characterColumns[i], places[i], time, UnchangedScale));
    }

    /// A scale of -1 keeps the current size.
    IEnumerator<Wait> MoveGameObjectToLocalPosition(SceneObject go, Vector3 position, float time, float scale)
    {
        var moved = go.Transform;
        var (from, fromScale, toScale) = (moved.LocalPosition, moved.LocalScale, scale == UnchangedScale ? moved.LocalScale : new Vector3(scale));
        for (float timer = 0; timer < time;)
        {
            timer += Clock.UnscaledDelta;
            float share = moveCurve.At(timer / time);
            (moved.LocalPosition, moved.LocalScale) = (Blend(from, position, share), Blend(fromScale, toScale, share));
            yield return Wait.NextFrame;
        }
        (moved.LocalPosition, moved.LocalScale) = (position, toScale);
    }
}
