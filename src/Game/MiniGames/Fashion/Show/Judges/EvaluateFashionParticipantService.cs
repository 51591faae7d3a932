namespace Game.MiniGames.Fashion.Show.Judges;

/// <summary>The marks of a show, from 1 to 10.</summary>
static class EvaluateFashionParticipantService
{
    /// <summary>Three times 100 less 40 %: nobody has to be perfect for the best mark.</summary>
    const float BestSum = 180;

    /// <param name="spread">The judge's mood: by how many percent at most and at least the mark differs, up or down.</param>
    public static int EvaluateFashionParticipant(FashionShowParticipant participant, FloatRange spread)
    {
        var sum = EvaluateFashionCategoryItems(participant) + EvaluateFashionColorItems(participant)
            + EvaluateFashionPerformance(participant);
        var points = sum / (BestSum / 100);
        var change = points * Chance.Range(spread.Min, spread.Max) / 100;
        return GradeOf(Utils.RandomBool() ? points - change : points + change);
    }

    /// <summary>Halves go to the even mark.</summary>
    internal static int GradeOf(float points) => points / 10 > 10 ? 10 : Math.Max(1, (int)Math.Round((double)(points / 10)));

    /// <summary>100 if the doll wears six things that suit the theme.</summary>
    public static float EvaluateFashionCategoryItems(FashionShowParticipant participant) =>
        100f / Enum.GetValues<FashionCategory>().Length
        * participant.PutOnData.Count(item => item.HasContainCategory(participant.ShowTaskData.FashionCategory));

    /// <summary>The colour is a wish and weighs next to nothing.</summary>
    public static float EvaluateFashionColorItems(FashionShowParticipant participant) =>
        participant.PutOnData.Sum(item => item.GetPercentByColor(participant.ShowTaskData.FashionColor)) / 100
        * Enum.GetValues<FashionChangeCategory>().Length / 100;

    /// <summary>100 if all poses were right.</summary>
    public static float EvaluateFashionPerformance(FashionShowParticipant participant) =>
        100f / participant.ShowTaskData.PosesParticipantData.Count * participant.CorrectFashionPoseCount;
}
