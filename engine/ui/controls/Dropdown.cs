namespace Brondelix.Engine;

/// One choice out of many. While it is open, a copy of `list` is among its children.
public sealed class Dropdown : Selectable
{
    [Stored] int value;

    public List<string> options = new();
    public bool optionsAreTerms;
    public Text? caption;                       // shows the choice
    public SceneObject? list;                   // inactive; the one button in it is copied for each option
    public List<StoredCall> onChanged = new();  // called when the choice changes; calls that were stored without an argument get the new index

    SceneObject? openList;

    /// Called also when code changes the value.
    public event Action<int>? Changed;

    public bool IsOpen => openList != null;

    /// The index of the chosen option.
    public int Value
    {
        get => value;
        set
        {
            int before = this.value;
            Show(value);
            if (this.value == before) return;
            onChanged.Run(this.value);
            Changed?.Invoke(this.value);
        }
    }

    /// Chooses an option without calling any listener. Call it also after the options have changed.
    public void Show(int index)
    {
        value = Math.Clamp(index, 0, Math.Max(0, options.Count - 1));
        if (caption != null) caption.text = options.Count > 0 ? TextOf(value) : "";
    }

    string TextOf(int index) => optionsAreTerms ? Languages.Translate(options[index]) : options[index];

    void RefreshCaption() => Show(value);

    public override void OnEnabled()
    {
        Languages.Changed += RefreshCaption;
        RefreshCaption();
    }

    public override void OnDisabled()
    {
        Languages.Changed -= RefreshCaption;
        Destroy(openList);
        openList = null;
    }

    public override void OnPointerClick(Pointer pointer) => OnSubmit();

    public override bool OnSubmit()
    {
        if (!TryUse()) return false;
        Open();
        return true;
    }

    public void Open()
    {
        if (IsOpen || list == null || options.Count == 0) return;
        openList = Copy(list, Transform);
        var modal = openList.GetOrAdd<Modal>();
        modal.closesOnCancel = modal.closesOnPressOutside = true;
        modal.Dismissed += Close;
        RaiseAboveOthers(openList);
        var chosen = MakeEntries(openList.GetBelow<Button>(inactiveToo: true)!);
        openList.Active = true;
        openList.GetOrAdd<CanvasRect>().Rebuild();
        KeepOnCanvas(openList.Get<CanvasRect>()!);
        chosen.Select();
        if (chosen.GetAbove<ScrollView>().Is(out var view) && view.Transform.IsWithin(openList.Transform)) view.Reveal(chosen.Box, atOnce: true);
    }

    public void Close()
    {
        if (!openList.Is(out var closing)) return;
        openList = null;
        closing.Active = false;
        Destroy(closing);
    }

    void RaiseAboveOthers(SceneObject shown)
    {
        if (!GetAbove<Canvas>().Is(out var below)) return;
        var canvas = shown.GetOrAdd<Canvas>();
        (canvas.sortingLayer, canvas.order) = (below.sortingLayer, below.order + 1);
    }

    void KeepOnCanvas(CanvasRect box)
    {
        if (!GetAbove<Canvas>().Is(out var canvas)) return;
        float below = canvas.Root.Box.Area.Bottom - box.AreaIn(canvas.Root.Transform).Bottom;
        if (below > 0) box.AnchoredPosition += new Vector2(0, below);
    }

    // Returns the entry of the current choice.
    Button MakeEntries(Button first)
    {
        var entries = new Button[options.Count];
        for (int i = 0; i < entries.Length; i++) entries[i] = i == 0 ? first : Copy(first, first.Transform.Parent);
        for (int i = 0; i < entries.Length; i++)
        {
            int index = i;
            if (entries[i].GetBelow<Text>(inactiveToo: true).Is(out var label)) label.text = TextOf(i);
            entries[i].Clicked += () =>
            {
                Close();
                Value = index;
            };
        }
        return entries[Math.Min(value, entries.Length - 1)];
    }
}
