namespace ScriptActions;

/// Gives heroes another form, such as a child's, from their next appearance on. Each of these actions works only once.
public class ChangePlayerSubType : ScriptAction
{
    public enum ChangeType { Adventure = 0, PVP = 1 }           // changes the form of a hero; changes the form of a player

    public ChangeType changeType;
    public ScriptVariable<int> toChangeIndex = -1;              // number of the hero or player; -1: all
    public ScriptVariable<PlayerSubType> newSubType = PlayerSubType.Normal;

    bool isDone;

    public override void OnFrame()
    {
        if (isDone) RunsEachFrame = false;
        else if (PlayerNetSpawner.MyInstance.Is(out var roster) && roster.loadingFinished) Change(roster);
    }

    void Change(PlayerNetSpawner roster)
    {
        isDone = true;
        if (changeType == ChangeType.Adventure) ChangeHeroes(roster);
        else ChangePlayers(roster);
        Finish();
    }

    bool IsAffected(int index) => toChangeIndex.value == -1 || toChangeIndex.value == index;

    void ChangeHeroes(PlayerNetSpawner roster)
    {
        foreach (var (index, hero) in roster.currentPlayersPrefabs.Index())
            if (IsAffected(index)) hero.overridePlayerSubTypeIndex = hero.AvailableFormFor(newSubType.value);
    }

    void ChangePlayers(PlayerNetSpawner roster)
    {
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (IsAffected(slot.index)) slot.playerSubTypeIndex = roster.currentPlayersPrefabs[slot.playerprefabIndex].AvailableFormFor(newSubType.value);
    }
}
