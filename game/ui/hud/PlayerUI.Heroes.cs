// What the heroes show of themselves.
public partial class PlayerUI
{
    public static SceneObject enemiesLifeBarPrefab => Resources.Load<SceneObject>("EnemyLifeBar");

    /// The sign over a hero, in the colour of its player.
    public static SceneObject InstantiatePlayerArrowIcon(int slot)
    {
        var template = Resources.Load<SceneObject>("PlayerArrowIcon");
        if (template == null) return null;
        var marker = EngineObject.Copy(template);
        var color = GetColorOfPlayer(slot);
        foreach (var text in marker.GetAllBelow<Text>(true)) text.color = color;
        foreach (var sprite in marker.GetAllBelow<SpriteRenderer>(true)) sprite.color = color;
        return marker;
    }

    /// "P1" to "P4", and "CPU2" for a friend whom the computer plays.
    public static string NameOf(int slot) => (PlayerNetSpawner.SlotOf(slot) is { isAI: true } ? "CPU" : "P") + (slot + 1);

    /// In the player's colour.
    public static void SetColorAndTextOfPlayer(Text toChange, Custom2DController player) => NamePlayer(toChange, player.playerIdInputs);
    public static void SetColorAndTextOfPlayer(Text toChange, HardwareControllerAndInfo hard) => NamePlayer(toChange, hard.index);

    static void NamePlayer(Text toChange, int slot)
    {
        if (toChange != null) (toChange.text, toChange.color) = (NameOf(slot), GetColorOfPlayer(slot));
    }
}
