// The signs, names and colours by which heroes are known.
public partial class PlayerUI
{
    public static SceneObject enemiesLifeBarPrefab => Resources.Load<SceneObject>("EnemyLifeBar");

    const int PlayerSignOrderOffset = 2;                        // drawing layers that lift players' signs in front of those of computer friends: each sign takes up two

    /// The sign over a hero, in the colour of its player. Players' signs lie in front of those of friends played by the computer.
    public static SceneObject InstantiatePlayerArrowIcon(int slot)
    {
        var template = Resources.Load<SceneObject>("PlayerArrowIcon");
        if (template == null) return null;
        var marker = EngineObject.Copy(template);
        var color = GetColorOfPlayer(slot);
        int lift = PlayerNetSpawner.SlotOf(slot) is { isAI: true } ? 0 : PlayerSignOrderOffset;
        foreach (var text in marker.GetAllBelow<Text>(true)) (text.color, text.order) = (color, text.order + lift);
        foreach (var sprite in marker.GetAllBelow<SpriteRenderer>(true)) (sprite.color, sprite.order) = (color, sprite.order + lift);
        return marker;
    }

    /// "P1" to "P4", and "CPU2" for a friend played by the computer.
    public static string NameOf(int slot) => (PlayerNetSpawner.SlotOf(slot) is { isAI: true } ? "CPU" : "P") + (slot + 1);

    /// Writes the player's name, in the player's colour.
    public static void SetColorAndTextOfPlayer(Text toChange, Custom2DController player) => NamePlayer(toChange, player.playerIdInputs);
    public static void SetColorAndTextOfPlayer(Text toChange, HardwareControllerAndInfo hard) => NamePlayer(toChange, hard.index);

    static void NamePlayer(Text toChange, int slot)
    {
        if (toChange != null) (toChange.text, toChange.color) = (NameOf(slot), GetColorOfPlayer(slot));
    }
}
