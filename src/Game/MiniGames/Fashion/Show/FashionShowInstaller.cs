/*
 * Prepares the show before its states run: it dresses the rival, draws the task, dresses the
 * judges, and readies the player and the panel of clothes. Finally it binds the category, the
 * states, the panels and the equiper service in the container for others to use. The task must be
 * drawn before the panel is filled and the category bound, because both read it.
 */
using Game.MiniGames.Fashion.Show.Judges;
using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show;

/// <summary>Dresses everybody and draws the task before the show begins.</summary>
sealed class FashionShowInstaller : InstallerBase
{
    public required FashionShowPlayer player { get; init; }
    public required FashionShowEnemy enemy { get; init; }
    public required IReadOnlyList<Judge> judges { get; init; }
    public required FashionShowCharacterEquiperService equiperService { get; init; }
    public required FashionShowTaskGenerator fashionShowTaskGenerator { get; init; }
    public required FashionShowPanelsController panelsController { get; init; }
    public required FashionShowStateController stateController { get; init; }

    public override void Install(DIContainer container)
    {
        DressEnemy();
        fashionShowTaskGenerator.Generate();
        DressJudges();
        player.Init();
        // Hands over the method and not its result, so that the panel can ask what the player
        // wears at that moment.
        panelsController.ChooseItemsPanel.Offer(fashionShowTaskGenerator.Category, player.GetCurrentSkinByType);
        container.Bind(fashionShowTaskGenerator.Category).Bind(stateController).Bind(panelsController).Bind(equiperService);
    }

    /// <summary>Dresses the judges at random, each in different things.</summary>
    void DressJudges()
    {
        foreach (var group in FashionChangeItemsBySkinsData.All.FashionChangeItems)
        {
            var things = group.FashionChangeItemDatas.Randomize();
            // Judge i takes thing i of the shuffled group, so three judges get things 0, 1 and 2.
            // Each group therefore needs at least as many things as there are judges.
            for (var i = 0; i < judges.Count; i++) equiperService.EquipCharacter(judges[i], things[i].FashionChangeItemData);
        }
    }

    /// <summary>Dresses the rival; after a challenge, in the clothes that she wore there.</summary>
    void DressEnemy()
    {
        // Both must hold: the wish to reuse the clothes, and a rival whose clothes were drawn.
        if (ChallengeSessionData.UseSavedEnemyOutfitNextGame && ChallengeSessionData.HasEnemyGenerated)
        {
            foreach (var item in ChallengeSessionData.GetEnemyOutfit()) equiperService.EquipCharacter(enemy, item);
            // Clears the wish once it is used, so that the next show draws new clothes.
            ChallengeSessionData.SetUseSavedEnemyOutfitNextGame(false);
        }
        else equiperService.EquipCharacterRandomize(enemy);
    }
}
