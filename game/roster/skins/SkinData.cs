/// A look that a character can wear, and where its materials are.
public class SkinData
{
    public string Name = "";
    public Color skinColor = Color.White, clothColor = Color.White;
    public string skinMatBundleName = "", materialName = "", materialUIName = "";
}
