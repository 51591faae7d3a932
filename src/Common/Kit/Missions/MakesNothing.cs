namespace Common.Kit.Missions;

/// <summary>
/// Marks what a child can touch in a game without making anything that it would miss: the way out, and whatever only shows what there is to
/// choose from. It holds for everything below its node, too.
/// </summary>
public sealed class MakesNothing : Component;
