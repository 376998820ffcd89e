/// A look that a character can wear, and where its materials are.
public class SkinData
{
    public string Name = "";
    public Color skinColor = Color.White, clothColor = Color.White;
    public string skinMatBundleName = "", materialName = "", materialUIName = "";
    public SceneObject cape;                                    // template of something worn over the skin; null for nothing

    /// Four skins without a material of their own.
    public static SkinData[] CreateDefaultSkins() =>
    [
        new() { Name = "Normal" }, new() { Name = "Second", skinColor = Color.Red },
        new() { Name = "Third", skinColor = Color.Blue }, new() { Name = "Fourth", skinColor = Color.Green },
    ];
}
