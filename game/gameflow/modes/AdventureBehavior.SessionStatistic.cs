public partial class AdventureBehavior
{
    /// Statistics since the level began.
    public class SessionStatistic
    {
        const int NotTaken = -1;

        public int[] tokenCoinCollectible = new int[100];       // for each coin that appeared, the player who collected it
        public int spawnedEnemies;

        public SessionStatistic() => Clear();

        public void Clear()
        {
            Array.Fill(tokenCoinCollectible, NotTaken);
            spawnedEnemies = 0;
        }

        public void Copy(SessionStatistic other)
        {
            other.tokenCoinCollectible.CopyTo(tokenCoinCollectible, 0);
            spawnedEnemies = other.spawnedEnemies;
        }

        public bool IsCoinCollected(int token) => (uint)token < tokenCoinCollectible.Length && tokenCoinCollectible[token] != NotTaken;

        /// Only the first player to collect a coin counts.
        public void RecordCollector(int token, int player)
        {
            if ((uint)token < tokenCoinCollectible.Length && tokenCoinCollectible[token] == NotTaken) tokenCoinCollectible[token] = player;
        }
    }
}
