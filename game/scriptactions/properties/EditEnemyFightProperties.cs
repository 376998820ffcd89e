/*
 * Changes fight settings only on a target that has an `EnemyFight`.
 */
namespace ScriptActions;

public class EditEnemyFightProperties : EditFightProperties<EnemyFight>;
