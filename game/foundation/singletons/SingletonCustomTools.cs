/// Settings of the editing tools; the game doesn't read them.
public class SingletonCustomTools : Behaviour
{
    public const string CUSTOMTOOLS_PATH = "templates/CustomTools";
    public static SingletonCustomTools instance;

    public bool startUpdateAndBuild;
    public SceneObject editingTools, debugTools;
    public bool skeletonMapingInProgress;
}
