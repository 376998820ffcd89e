/// The heroes at a prompt, in the order in which they came. Until they leave, the prompt's buttons don't trigger their own moves.
public class PromptedHeroes
{
    public readonly List<Custom2DController> all = new();
    public InputType[] blockedInputs = [];

    /// Returns whether the hero is new.
    public bool Add(Custom2DController hero)
    {
        if (hero == null || hero.inputHandler == null) return false;
        SetInputBlock(hero, DisabledType.high);             // each time, because the hero may have left another prompt that had blocked the same button
        if (all.Contains(hero)) return false;
        all.Add(hero);
        return true;
    }

    public bool Remove(Custom2DController hero)
    {
        if (!all.Remove(hero)) return false;
        if (hero != null) SetInputBlock(hero, DisabledType.none);
        return true;
    }

    public void Clear()
    {
        while (all.Count > 0) Remove(all[^1]);
    }

    void SetInputBlock(Custom2DController hero, DisabledType level)
    {
        foreach (var input in blockedInputs) hero.inputHandler.SetDisabledInputValue(input, level);
    }
}
