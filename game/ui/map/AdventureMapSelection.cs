// later: the map.
public class AdventureMapSelection : AdditionalMenuUI
{
    public bool isSubLevelContainerOpen;

    public bool IsMapDescriptorOpen { get; private set; }

    public void CloseMapDescriptorButton() { }
    public void CloseSubLevelMenu() { }
    public void InitiateBackToPreviousMenu() { }
}
