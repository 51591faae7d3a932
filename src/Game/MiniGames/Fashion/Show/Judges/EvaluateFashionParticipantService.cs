namespace Game.MiniGames.Fashion.Show.Judges;

/// <summary>Computes the marks of a show, from 1 to 10.</summary>
static class EvaluateFashionParticipantService
{
    /// <summary>The sum of points for the best mark: three times 100, less 40 %, so that nobody has to be perfect.</summary>
    const float BestSum = 180;

    /// <param name="spread">The judge's mood: the least and the greatest percentage by which the mark changes, up or down.</param>
    public static int EvaluateFashionParticipant(FashionShowParticipant participant, FloatRange spread)
    {
        var sum = EvaluateFashionCategoryItems(participant) + EvaluateFashionColorItems(participant)
            + EvaluateFashionPerformance(participant);
        var points = sum / (BestSum / 100);
        var change = points * Chance.Range(spread.Min, spread.Max) / 100;
        return GradeOf(Utils.RandomBool() ? points - change : points + change);
    }

    /// <summary>Turns points into a mark. Halves are rounded to the even mark.</summary>
    internal static int GradeOf(float points) => points / 10 > 10 ? 10 : Math.Max(1, (int)Math.Round((double)(points / 10)));

    /// <summary>Returns 100 if the doll wears six things that suit the theme.</summary>
    public static float EvaluateFashionCategoryItems(FashionShowParticipant participant) =>
        100f / Enum.GetValues<FashionCategory>().Length
        * participant.PutOnData.Count(item => item.HasContainCategory(participant.ShowTaskData.FashionCategory));

    /// <summary>Returns the points for the colour, which count next to nothing, because the colour is only a wish.</summary>
    public static float EvaluateFashionColorItems(FashionShowParticipant participant) =>
        participant.PutOnData.Sum(item => item.GetPercentByColor(participant.ShowTaskData.FashionColor)) / 100
        * Enum.GetValues<FashionChangeCategory>().Length / 100;

    /// <summary>Returns 100 if all poses were right.</summary>
    public static float EvaluateFashionPerformance(FashionShowParticipant participant) =>
        100f / participant.ShowTaskData.PosesParticipantData.Count * participant.CorrectFashionPoseCount;
}
