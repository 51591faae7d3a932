/*
 * Starts the tutorial, or the first field at once if none is needed, and moves on each time the
 * producer reports that all items are paired. StartNewGame counts down the fields that are left,
 * and GoOn reads that count to choose between another field and the ending.
 */
namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>Leads through the game: two fields, the second with more pairs than the first. Each star is worth a diamond at the end.</summary>
sealed class ConnectPair : Component
{
    const float SpawnDelay = 1;
    const int MorePairs = 2;

    int numberToComplete = 2, pairs = 1;

    public required Tutorial Tutorial { get; init; }
    public required PlayingFieldsController Fields { get; init; }
    public required PairItemProducer Producer { get; init; }
    public required Score Score { get; init; }
    public required Parade Parade { get; init; }
    public required MiniGameController Game { get; init; }

    protected override void OnStart()
    {
        if (Tutorial.IsNeedTutorial)
        {
            Tutorial.OnTutorialCompleted += Begin;
            Tutorial.StartTutorial();
        }
        else Begin();
    }

    void Begin()
    {
        // Does nothing if there was no tutorial; otherwise it keeps a later completion from
        // beginning the game twice.
        Tutorial.OnTutorialCompleted -= Begin;
        Producer.OnAllItemsPaired += GoOn;
        StartNewGame();
    }

    public void StartNewGame()
    {
        numberToComplete--;
        Fields.SetNextField();
        // Grows from 1 to 3 and then to 5, unless the producer's maximum is lower.
        pairs = Math.Clamp(pairs + MorePairs, 0, Producer.MaxNumberPairs);
        this.Invoke(() => Producer.SpawnPairs(pairs), SpawnDelay);
    }

    void GoOn()
    {
        // The count is 1 after the first field and 0 after the second.
        if (numberToComplete != 0)
        {
            StartNewGame();
            return;
        }
        Fields.Hide();
        Run(Parade.Show);
        Game.CompleteMiniGame<WellDoneState>(Score.TotalScore, celebration: Parade.Seconds);
    }
}
