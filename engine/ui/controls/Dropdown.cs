namespace Brondelix.Engine;

/// One choice out of many. While it is open, a copy of its list is one more child of its object.
public sealed class Dropdown : Selectable
{
    [Stored] int value;

    public List<string> options = new();
    public bool optionsAreTerms;
    public Text? caption;                   // shows the choice
    public SceneObject? list;               // inactive; the one button in it is copied for each option
    public List<StoredCall> onChanged = new();      // calls without an argument get the new index

    SceneObject? open;

    /// Called also when code changes the value.
    public event Action<int>? Changed;

    public bool IsOpen => open != null;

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

    void ShowAgain() => Show(value);

    public override void OnEnabled()
    {
        Languages.Changed += ShowAgain;
        ShowAgain();
    }

    public override void OnDisabled()
    {
        Languages.Changed -= ShowAgain;
        Destroy(open);
        open = null;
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
        open = Copy(list, Transform);
        var modal = open.GetOrAdd<Modal>();
        modal.leavesOnCancel = modal.leavesOnPressOutside = true;
        modal.Dismissed += Close;
        LiftOverTheRest(open);
        var chosen = MakeEntries(open.GetBelow<Button>(inactiveToo: true)!);
        open.Active = true;
        open.GetOrAdd<CanvasRect>().Rebuild();
        KeepOnCanvas(open.Get<CanvasRect>()!);
        chosen.Select();
        if (chosen.GetAbove<ScrollView>().Is(out var view) && view.Transform.IsBelow(open.Transform)) view.Reveal(chosen.Box, atOnce: true);
    }

    public void Close()
    {
        if (!open.Is(out var closing)) return;
        open = null;
        closing.Active = false;
        Destroy(closing);
    }

    void LiftOverTheRest(SceneObject shown)
    {
        if (!GetAbove<Canvas>().Is(out var below)) return;
        var canvas = shown.GetOrAdd<Canvas>();
        (canvas.sortingLayer, canvas.order) = (below.sortingLayer, below.order + 1);
    }

    void KeepOnCanvas(CanvasRect box)
    {
        if (!GetAbove<Canvas>().Is(out var canvas)) return;
        float below = canvas.Root.Box.Area.Bottom - box.AreaIn(canvas.Root.Transform).Bottom;
        if (below > 0) box.AnchoredPlace += new Vector2(0, below);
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
