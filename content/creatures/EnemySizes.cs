namespace Brondelix.Content;

/// How enemies of each size stand around a hero: one on either side, the rest in a line behind them.
public static class EnemySizes
{
    public static EnemySizeCategory[] All =>
    [
        MakeCategory(EnemySizeType.little, range: 4, line: 11, apart: 3) with { canIterruptPlayerAtCombo = 99 },
        MakeCategory(EnemySizeType.average, range: 8.5f, line: 14, apart: 4.5f),
        MakeCategory(EnemySizeType.big, range: 11, line: 22, apart: 9) with { distanceWhenDestroyed = 0 },
        MakeCategory(EnemySizeType.distance, range: 24, line: 30, apart: 5),
        MakeCategory(EnemySizeType.flying, range: 9, line: 16, apart: 6) with { goOutOfSpawningOnGroundCheckTrigger = false },
        MakeCategory(EnemySizeType.immobile, range: 8, line: 0, apart: 0) with { computeFightZone = false, computeOtherEnemies = false, distanceWhenDestroyed = 0 },
        MakeCategory(EnemySizeType.charging, range: 20, line: 28, apart: 7),
    ];

    // In units: from the hero to the foe that fights him, from the hero to the first foe that waits, and between waiting foes.
    static EnemySizeCategory MakeCategory(EnemySizeType size, float range, float line, float apart) => new()
    {
        enemySizeType = size,
        computeFightZone = true,
        computeOtherEnemies = true,
        maxNumberNearTarget = 1,
        rangeX = range,
        offsetFromPlayerInWaitingZone = line,
        offsetFromEachOtherInWaitingZone = apart,
        randomXMaxChange = 0.8f,
        offsetRecalibration = 0.6f,
        priorityChangeEveryDistance = 10,
        currentFightZoneBonus = 2,
        distanceWhenStartSlowing = float.Min(0.65f * range, 6),      // units from its place within which a foe slows down and counts as arrived
        canIterruptPlayerAtCombo = 2,
        distanceWhenDestroyed = 400,
        hitOnlyOneInGroup = true,
        timeGroundCheckUpdate = 0.1f,
    };
}
