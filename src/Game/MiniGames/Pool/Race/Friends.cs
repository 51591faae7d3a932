namespace Game.MiniGames.Pool.Race;

/// <summary>Groups of friends at the near edge, along the way, who cheer when the child's doll comes past.</summary>
sealed class Friends(Swimmer player, Fans[] groups) : Component
{
    const float Size = 0.64f, Height = 7.6f, Hair = 942, Apart = 1.75f, Sight = 4;

    int next;

    /// <param name="places">The places of the groups, in units of the stage, in the order in which they are passed.</param>
    public static void AddTo(Node stage, Swimmer player, int order, int guest, ReadOnlySpan<float> places)
    {
        var groups = new Fans[places.Length];
        for (var i = 0; i < groups.Length; i++)
        {
            groups[i] = Fans.AddTo(stage, new(places[i], StageArt.At(0, Hair).Y - Height * Size), Size, Color.White, order, guest + 2 * i,
                0.01f, Apart);
            groups[i].IsCalm = true;
        }
        stage.Add(new Friends(player, groups));
    }

    protected override void OnUpdate()
    {
        if (next < groups.Length && player.Node.WorldPosition.X / SwimmingCompetitionScene.Scale > groups[next].Node.X - Sight)
            groups[next++].Cheer();
    }
}
