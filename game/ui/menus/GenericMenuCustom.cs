/// A menu in a level whose fields activate things.
public class GenericMenuCustom : ChoiceMenu
{
    public class MenuFieldData
    {
        public string Name = "";
        public Activable[] toActivateOnSelect = [], toActivateOnUnselect = [], toActivateOnValidate = [];
    }

    public MenuFieldData[] menuFieldData = [];
    public Activable[] toActivateOnAnyValidation = [], DeactivateOnAnyValidation = [];

    protected override int FieldCount => menuFieldData.Length;
    protected override void Select(int field) => ActivateThis(menuFieldData[field]?.toActivateOnSelect);
    protected override void Unselect(int field) => ActivateThis(menuFieldData[field]?.toActivateOnUnselect);
    protected override void Confirm(int field) => ActivateThis(menuFieldData[field]?.toActivateOnValidate);

    protected override void OnAnyFieldConfirmed()
    {
        ActivateThis(toActivateOnAnyValidation);
        foreach (var each in DeactivateOnAnyValidation)
            if (each != null) each.Deactivate();
    }

    public void ActivateThis(Activable[] list)
    {
        foreach (var each in list ?? [])
            if (each != null) each.Activate();
    }
}
