using static Tavik.UI.PopUpDialogUI;

namespace Tavik.UI;

/// Opens small boxes in which somebody says one line. Opening returns the box's number, or -1 if none is free or the line is unknown.
/// With an `autoCloseAfter` of 0 seconds a box stays until it is closed by its number.
public class PopUpDialogManager : SingletonNoEdit<PopUpDialogManager>
{
    const int None = -1;

    public class PopUpPresetPosition
    {
        public Transform parentPosition;
        public PopUpAnimationType animationType;
        public bool setNewDialogInFirstPos;         // a new box becomes the first in the row, not the last
    }

    public SceneObject popUpHandler;
    public PopUpPresetPosition[] presetPosition = [];
    public SceneObject popUpDialogPrefab;
    // Overridden in content/menus/hud/StoryHud.cs.
    public int preInstiatePopUpPrefabCount = 1;

    [NotStored] public readonly List<PopUpDialogUI> popUpList = new();

    /// The bundle of each open box.
    public List<string> LoadedBundle { get; } = new();

    public override void OnWake()
    {
        base.OnWake();
        try
        {
            while (popUpList.Count < preInstiatePopUpPrefabCount)
            {
                var box = Copy(popUpDialogPrefab, popUpHandler.Transform).Get<PopUpDialogUI>();
                box.Object.Active = false;
                popUpList.Add(box);
            }
        }
        catch (Exception error) { TavikDebug.DebugLogException(error, this); }
    }

    public virtual int OpenPopUpDialog(PopUpDialogData dialogData, int pressetPositionID, float autoCloseAfter)
    {
        var preset = presetPosition[pressetPositionID];
        int index = Open(dialogData, preset.parentPosition, Vector2.Zero, preset.animationType, autoCloseAfter);
        if (index != None && preset.setNewDialogInFirstPos) popUpList[index].Transform.SetAsFirstSibling();
        return index;
    }

    public virtual int OpenPopUpDialog(string category, string popUpName, int pressetPositionID, float autoCloseAfter) =>
        OpenPopUpDialog(GlobalParam.PopUpDialogList.GetDialog(category, popUpName), pressetPositionID, autoCloseAfter);

    public virtual int OpenPopUpDialog(PopUpDialogData dialogData, Vector2 position, PopUpAnimationType animType, float autoCloseAfter) =>
        Open(dialogData, popUpHandler.Transform, position, animType, autoCloseAfter);

    public virtual int OpenPopUpDialog(string category, string popUpName, Vector2 position, PopUpAnimationType animType, float autoCloseAfter) =>
        OpenPopUpDialog(GlobalParam.PopUpDialogList.GetDialog(category, popUpName), position, animType, autoCloseAfter);

    int Open(PopUpDialogData data, Transform parent, Vector2 position, PopUpAnimationType animType, float autoCloseAfter)
    {
        int index = popUpList.FindIndex(static each => !each.Open);
        if (index == None || data is null) return None;
        var box = popUpList[index];
        box.Transform.SetParent(parent, false);
        box.Transform.LocalPosition = position.WithZ(0);
        box.Object.Active = true;
        box.OpenDialog(data, animType, autoCloseAfter);
        LoadedBundle.Add(data.bundle);
        return index;
    }

    public virtual void ClosePopUpDialog(int popUpIndex)
    {
        if ((uint)popUpIndex < popUpList.Count) popUpList[popUpIndex].HideDialog();
    }
}
