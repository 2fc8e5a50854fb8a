using Engine;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Dresses the table and its cards for the game that is played.</summary>
public sealed class SkinController : SceneSingleton<SkinController>
{
    /// <summary>The place of the cloth among the materials of the table.</summary>
    const int Felt = 3;

    readonly MeshRenderer table;
    readonly TableSkin tableSkin;
    readonly MeshRenderer[] tableCards;
    readonly CardBackSkin cardSkin;
    readonly CardBackSkin dailyChallengeCardBack;
    readonly SceneObject shuffler;

    public SkinController(
        MeshRenderer table,
        TableSkin tableSkin,
        SceneObject cardTemplate,
        MeshRenderer[] tableCards,
        CardBackSkin cardSkin,
        CardBackSkin dailyChallengeCardBack,
        SceneObject shuffler)
    {
        this.table = table;
        this.tableSkin = tableSkin;
        CardTemplate = cardTemplate;
        this.tableCards = tableCards;
        this.cardSkin = cardSkin;
        this.dailyChallengeCardBack = dailyChallengeCardBack;
        this.shuffler = shuffler;
    }

    /// <summary>Shared by all tables: what is changed on it stays for the next one.</summary>
    public SceneObject CardTemplate { get; }

    public void SetupRegularModeSkin()
    {
        SetTableSkin(tableSkin);
        SetCardSkin(cardSkin);
    }

    /// <summary>Cards that lie on the table already keep their backs.</summary>
    public void SetupDailyChallengeModeSkin() => CardTemplate.Get<CardView>()!.SetCardBackSet(dailyChallengeCardBack);

    public void SetTableSkin(TableSkin skin)
    {
        var materials = table.SharedMaterials.ToArray();
        materials[Felt] = skin.FeltMaterial;
        table.SharedMaterials = materials;
    }

    public void SetCardSkin(CardBackSkin skin)
    {
        CardTemplate.Get<CardView>()!.SetCardBackSet(skin);
        foreach (var card in tableCards) SetTextureToCard(skin, card);
        foreach (var card in shuffler.GetBelow<CardView>().Union(Game.Scenes.All<CardView>()))
        {
            card.SetCardBackSet(skin);
            SetTextureToCard(skin, card.BackMeshRenderer);
        }
    }

    public void SetTextureToCard(CardBackSkin skin, MeshRenderer card) => card.Material.Texture = skin.Texture;
}
