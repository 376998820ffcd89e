/*
 * Changes fight settings only on a target that has a `PlayerFight`.
 */
namespace ScriptActions;

public class EditPlayerFightProperties : EditFightProperties<PlayerFight>;
