/// A menu of fields. Selecting, leaving or confirming a field calls the methods that are stored for it.
public class GenericMenuCustomButton : ChoiceMenu
{
    public class MenuFieldData
    {
        public string Name = "";
        public List<StoredCall> toActivateOnSelect = new(), toActivateOnUnselect = new(), toActivateOnValidate = new();
    }

    public MenuFieldData[] menuFieldData = [];
    public List<StoredCall> toActivateOnAnyValidation = new();

    protected override int FieldCount => menuFieldData.Length;
    protected override void Select(int field) => ActivateThis(menuFieldData[field]?.toActivateOnSelect);
    protected override void Unselect(int field) => ActivateThis(menuFieldData[field]?.toActivateOnUnselect);
    protected override void Confirm(int field) => ActivateThis(menuFieldData[field]?.toActivateOnValidate);
    protected override void OnAnyFieldConfirmed() => ActivateThis(toActivateOnAnyValidation);

    public void ActivateThis(List<StoredCall> calls) => calls.Run();
}
