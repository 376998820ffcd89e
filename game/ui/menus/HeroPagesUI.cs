/// A menu with a row of heroes and a page for each: skills and skins.
// later: the row, the pages and the ways between them.
public abstract class HeroPagesUI : AdditionalMenuUI
{
    public SceneObject quitMenuButton;      // shown while the row has the turn

    public void BackOnCharacterSel() { }
    public void BackToCharacterSel() { }
}
