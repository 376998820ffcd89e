/// The signs of a player's slot: an icon for the player, and the lives left. Each is hidden until it is needed.
public class ControllerUIData
{
    public SceneObject livesPrefab;

    [NotStored] public SceneObject playerIconInstance, playerIconPreviewInstance, livesInstance;
    [NotStored] public Text livesText;

    public void Init(int slot, SceneObject playerIcon, Transform parent)
    {
        if (livesPrefab != null) (livesInstance, livesText) = Hidden(livesPrefab, parent);
        if (playerIcon == null) return;
        (playerIconInstance, var name) = Hidden(playerIcon, parent);
        (playerIconPreviewInstance, var previewName) = Hidden(playerIcon, parent);
        name.text = previewName.text = "P" + (slot + 1);
    }

    static (SceneObject, Text) Hidden(SceneObject template, Transform parent)
    {
        var sign = EngineObject.Copy(template, parent);
        sign.Active = false;
        return (sign, sign.GetBelow<Text>(true));
    }
}
