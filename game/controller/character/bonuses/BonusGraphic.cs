/// Shows a running bonus on its character, and moves on with the bonus when another character takes it over.
public class BonusGraphic(BonusType type, ScriptMachine currentGraphic, SceneObject graphicPrefab)
{
    public BonusType type = type;
    public ScriptMachine currentGraphic = currentGraphic;
    public SceneObject graphicPrefab = graphicPrefab;
}
