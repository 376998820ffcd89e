using static PermanentAdventureBonusesMenu;

namespace Brondelix.Content;

/// The page with the bonuses that playbills earn. It has three columns: more life, more power and harder blows.
static class BonusPage
{
    const float Spacing = 250;

    public static SceneObject AddTo(PlayerUI ui, SceneObject pause)
    {
        var page = pause.Page("Bonuses");
        var sheet = page.Part("Sheet").Put(0, -4, 860, 520).Falling();
        var menu = page.Part("Menu").Add<PermanentAdventureBonusesMenu>();         // placed after the sheet, so that everything on the sheet is active before the menu selects a part of it
        sheet.Paper();
        sheet.Part("Board").Put(0, 4, 400, 92, level: 1).Turned(-1).Board("Bonuses/Title", 44);
        menu.selector = sheet.Part("Light").Put(0, 0, 0, 0);
        menu.selector.Part("Glow").Put(0, 0, 270, 340).Stretched("menu/glow");
        var ladders = PickupCatalogue.Bonuses;
        menu.lifeBonus = BonusColumn(menu, sheet, 0, "heart", ladders.allLifeBonuses, nameof(menu.OnSelectLifeBonuses));
        menu.powerBonus = BonusColumn(menu, sheet, 1, "power", ladders.allPowerUpBonuses, nameof(menu.OnSelectPowerBonuses));
        menu.attackBonus = BonusColumn(menu, sheet, 2, "blow", ladders.allAttackBonuses, nameof(menu.OnSelectAttackBonuses));
        menu.lockedBonusColor = Palette.LockedTint.WithAlpha(0.55f);
        menu.title = sheet.Part("Kind").Put(0, 102, 760, 48, level: 0).Words("", 36, Palette.Crimson).Get<LocalizedText>();
        menu.desc = sheet.Part("What").Put(0, 56, 760, 44, level: 0).Words("", 27).Get<LocalizedText>();
        (menu.lifeBonusTitleTerm, menu.lifeBonusDescTerm) = ("Bonuses/Life", "Bonuses/Life/What");
        (menu.powerBonusTitleTerm, menu.powerBonusDescTerm) = ("Bonuses/Power", "Bonuses/Power/What");
        (menu.attackBonusTitleTerm, menu.attackBonusDescTerm) = ("Bonuses/Attack", "Bonuses/Attack/What");
        MenuCorners.AddBackButton(page, ui, nameof(ui.CancelPauseButtonDown));
        return page;
    }

    static PerBonusData BonusColumn(PermanentAdventureBonusesMenu menu, SceneObject sheet, int index, string icon,
        PermanentAdventureBonuses.AdventureBonus[] steps, string method)
    {
        var column = sheet.Part(icon).Put((index - 1) * Spacing, 52, 220, 290).Touchable().With<Button>(b => b.takesSubmit = false)
            .With<SelectHighlightElementUI>()
            .With<SelectableSounds>(s => s.selected = "Menu_Switch").With<CallsWhenSelected>(c => c.calls = [new(menu, method)]);
        column.Part("Plate").Stretched("menu/row");
        menu.firstSelectedObjets = [.. menu.firstSelectedObjets, column];
        var data =
            new PerBonusData { selectorPos = column.Transform, unlockedColor = Color.White, allEffectiveBonuses = new SceneObject[steps.Length], allQuarters = new SceneObject[4] };
        for (int i = 0; i < steps.Length; i++)
        {
            float x = (i - (steps.Length - 1) / 2f) * 66, y = 56;
            data.allEffectiveBonuses[i] = column.Part("Bonus").Put(x, y, 62, 62).Picture("icons/" + icon);
            column.Part("Ratio").Put(x, y - 52, 66, 32).Words(null, 22, Palette.Brown).Get<Text>().text = $"+{MathF.Round(steps[i].totalBonusRatio * 100)}%";
        }
        data.quartersOfNextBonus = column.Part("Places").Put(0, -84, 0, 0);
        for (int i = 0; i < 4; i++)
        {
            var place = data.quartersOfNextBonus.Part("Place").Put((i - 1.5f) * 46, 0, 44, 44);
            place.Picture("icons/scroll").Get<Image>().color = Palette.LockedTint.WithAlpha(0.4f);
            data.allQuarters[i] = place.Part("Found").Picture("icons/scroll");
        }
        return data;
    }
}
