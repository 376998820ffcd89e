public partial class GlobalGameplayManager
{
    /// The settings and the timer of a game mode. Its object is a child of the manager's.
    public abstract class MultiplayerGameMode : Behaviour
    {
        public float maxGameDuration = -1;              // seconds
        public int bonusAppearanceRatio = 2;            // 0: no bonuses; 1: few; 2: the usual number; 3: many
        public bool usePlayerLifeBars, useControlled = true;

        protected float timeSinceStarted;               // seconds of play
        Routine timerRoutine;

        public int BonusAppearanceRatio => bonusAppearanceRatio;
        public bool UseControlled => useControlled;

        public virtual void CutTimer() => timerRoutine.Stop();
        public virtual void EndOfTimer() { }

        /// Despite its name, returns the seconds that are left of `maxGameDuration`, but never more than 1. Only `AdventureBehavior` returns the seconds played.
        public virtual float GetElapsedTime() => Math.Clamp(maxGameDuration - timeSinceStarted, 0, 1);

        /// Counts seconds of play, whatever game speed the player chose. It stops during pauses and slows down in slow motion.
        public virtual IEnumerator<Wait> UpdateTimer()
        {
            while (!IsLevelFinished)
            {
                if (IsPlaying) timeSinceStarted += Clock.Delta / TimeManager.normalTimeScale;
                yield return Wait.NextFrame;
            }
            EndOfTimer();
        }

        static bool IsLevelFinished => singleton.adventureBehavior != null && singleton.adventureBehavior.LevelFinished;
        static bool IsPlaying => PlayerNetSpawner.MyInstance.Is(out var roster) && roster.firstPlayersAlreadySpawned && !PauseManager.IsPaused;

        /// If players continue at their last checkpoint, the time runs on, even if they have been at the title meanwhile.
        public virtual void Init()
        {
            bool goesOn = singleton.GetCurrentGameMode() == GameMode.Adventure && StatisticsManager.IsRunContinued;
            if (!goesOn && !PlayerUI.IsAtTitle) timeSinceStarted = 0;
            timerRoutine.Stop();
            timerRoutine = Run(UpdateTimer());
            PlayerNetSpawner.ResetSpawningInfo();
        }

        public virtual void ApplyChanges() { }
        public virtual void RevertChanges() { }

        /// Seconds.
        public virtual float GetTimeBeforeRespaw() => 5;
    }
}
