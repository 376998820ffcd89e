public partial class StatisticsManager
{
    /// The counts of one player slot.
    public class PerMapStatistics
    {
        public record AllData
        {
            public float totalDamageDone;
            public ushort totalEnemiesKilled, livesLost, collectedOrbsCount, collectedCoinsCount, collectedCollectiblesCount;

            public float ConvertToScore() => singleton.Is(out var manager) ? manager.statsToScore?.GetScore(this) ?? 0 : 0;
        }

        readonly float[] timePlayedWithCharacter = new float[4];        // seconds, over all levels
        AllData counts = new();
        int currentCharacterIndex = -1;
        float currentCharacterBeginTime;

        public float TotalDamageDone => counts.totalDamageDone;
        public ushort TotalEnemiesKilled => counts.totalEnemiesKilled;
        public ushort CollectedCoinsCount => counts.collectedCoinsCount;
        public ushort CollectedOrbsCount => counts.collectedOrbsCount;
        public ushort CollectedCollectiblesCount => counts.collectedCollectiblesCount;
        public ushort LivesLost => counts.livesLost;

        /// Lives lost in this run, for the results. `LivesLost` won't do, because the offer to skip a level lowers it.
        public int LivesLostInRun { get; set; }

        public void DamageDone(float damageValue) => counts.totalDamageDone += float.Max(damageValue, 0);
        public void EnemyKilled() => counts.totalEnemiesKilled++;
        public void LifeLost() => (counts.livesLost, LivesLostInRun) = ((ushort)(counts.livesLost + 1), LivesLostInRun + 1);
        public void OrbCollected() => counts.collectedOrbsCount++;
        public void CoinCollected(int value) => counts.collectedCoinsCount += (ushort)value;
        public void CollectibleCollected() => counts.collectedCollectiblesCount++;
        public void SetLivesLost(ushort value) => counts.livesLost = value;
        public void ResetLivesLost() => counts.livesLost = 0;

        public AllData GetAllDataCopy() => counts with { };

        /// Sets the counts to `newValue`, or to zero if that is null.
        public void Reset(bool resetLivesLost, AllData newValue)
        {
            newValue ??= new();
            counts = newValue with { livesLost = resetLivesLost ? newValue.livesLost : counts.livesLost };
        }

        public float GetTimeWithCharacter(int characterIndex) => timePlayedWithCharacter[characterIndex];

        public void StartTimerForCharacter(int characterIndex) => (currentCharacterIndex, currentCharacterBeginTime) = (characterIndex, TimeOfAdventure ?? 0);

        public void StopTimerForCharacter()
        {
            if (TimeOfAdventure is { } now && (uint)currentCharacterIndex < timePlayedWithCharacter.Length)
                timePlayedWithCharacter[currentCharacterIndex] += now - currentCharacterBeginTime;
            currentCharacterIndex = -1;
        }

        static float? TimeOfAdventure => GlobalGameplayManager.singleton.Is(out var manager) && manager.GetCurrentModeData() is AdventureBehavior adventure ? adventure.GetElapsedTime() : null;
    }
}
