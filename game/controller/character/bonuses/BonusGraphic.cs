/// Shows a running bonus on its character, and moves on with the bonus when another character takes it over.
public class BonusGraphic(BonusType type, ScriptMachine currentGraphic, SceneObject graphicPrefab)
{
    public BonusType type = type;
    public ScriptMachine currentGraphic = currentGraphic;
    public SceneObject graphicPrefab = graphicPrefab;

    /// Creates the graphic, and tells its script the character and the seconds. Returns null without a template.
    public static BonusGraphic Spawn(SceneObject graphicPrefab, BonusType type, Custom2DController who, float seconds)
    {
        if (graphicPrefab == null) return null;
        var script = EngineObject.Copy(graphicPrefab, who.GetCenterPosition(), Quaternion.Identity).Get<ScriptMachine>();
        if (script != null)
        {
            if (script.HasVariable("Time")) script.Set("Time", seconds);
            if (script.HasVariable("Player")) script.Set("Player", who.Object);
        }
        return new(type, script, graphicPrefab);
    }
}
